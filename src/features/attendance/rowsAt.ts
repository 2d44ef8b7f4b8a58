import { pageOf, type Reply } from "../../core/reads";

/** Makes the `select` of a query whose reply has its list in the field `name`. */
export const rowsAt =
  <Row>(name: string) =>
  ({ data }: Reply<unknown>): Reply<Row[]> => ({
    data: pageOf<Row>((data as Record<string, unknown> | null | undefined)?.[name]).items,
  });

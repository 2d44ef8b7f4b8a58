import { pageOf, type Reply } from "../../core/reads";

/** For replies that call their list by a name of its own. */
export const rowsAt =
  <Row>(name: string) =>
  ({ data }: Reply<unknown>): Reply<Row[]> => ({
    data: pageOf<Row>((data as Record<string, unknown> | null | undefined)?.[name]).items,
  });

import { Chooser, type SelecterProps } from "./Chooser";

/** A button that opens a list of names. The selection contains the ids of the chosen entries. */
export default function Selecter<Id extends number | string>(props: SelecterProps<{ id: Id; name: string }, Id>) {
  return <Chooser {...props} entryOf={({ id }) => id} idOf={(id) => id} first={[]} />;
}

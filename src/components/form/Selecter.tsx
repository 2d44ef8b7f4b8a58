import { Chooser, type SelecterProps } from "./Chooser";

/** Chooses ids from a list of names. */
export default function Selecter<Id extends number | string>(props: SelecterProps<{ id: Id; name: string }, Id>) {
  return <Chooser {...props} entryOf={({ id }) => id} idOf={(id) => id} first={[]} />;
}

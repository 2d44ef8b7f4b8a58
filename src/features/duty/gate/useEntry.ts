import { useNavigation } from "@react-navigation/native";
import { askDelete } from "../../../core/askDelete";
import { showToast } from "../../../core/messages";
import { refresh } from "../../../core/queries";
import { path } from "../../../core/request";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useRemove } from "../../../core/useRemove";
import { type BookName, type Entry, entriesOf, writeEntry } from "./requests";

interface EntryForm {
  stored?: Entry;
  /** Something was typed that isn't saved yet. */
  isChanged: boolean;
  /** Before the entry is deleted. */
  question: { title: string; message: string };
  /** What the entry is called once its form is gone. */
  called: (entry: Entry) => string;
}

/** Keeps the one entry of a form, or deletes it; then the form closes. */
export function useEntry(book: BookName, { stored, isChanged, question, called }: EntryForm) {
  const { isFocused, goBack } = useNavigation();
  const leave = useLeave(isChanged);
  const { name } = entriesOf(book);
  const finish = (deed: string, entry: Entry) => {
    const what = leave(goBack) ? "Data" : `Data ${called(entry)}`;
    setTimeout(() => showToast(`${what} berhasil ${deed}`), 500);
  };
  const [save, saving] = useCreate<Entry, { body: Entry }>({
    ...writeEntry(book, "post"),
    refreshes: [name],
    stored,
    amend: ({ id }, { body }) => ({ ...writeEntry(book, "patch"), body: { ...body, id } }),
    onSuccess: (_, { body }) => finish("disimpan", body),
  });
  const [remove, removing] = useRemove({
    ...writeEntry(book, "delete"),
    onSuccess: () => stored && finish("dihapus", stored),
    onSettled: () => refresh(name),
  });
  return {
    busy: saving.isLoading || removing.isLoading,
    // A last tap reaches the form while it slides away.
    save: (body: Entry) => isFocused() && save({ body }),
    remove:
      stored && (() => askDelete({ ...question, onYes: () => remove({ addOnUrl: path`?id=${stored.id ?? ""}` }) })),
  };
}

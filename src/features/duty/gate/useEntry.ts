import { useNavigation } from "@react-navigation/native";
import { askDelete } from "../../../core/askDelete";
import { showToast } from "../../../core/messages";
import { refresh } from "../../../core/queries";
import { path } from "../../../core/request";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useRowMerge } from "../../../core/useMerge";
import { useRemove } from "../../../core/useRemove";
import { useUser } from "../../../core/user";
import type { Part } from "../../../helpers/merge";
import { placePart } from "./place";
import { type BookName, type Entry, entriesOf, writeEntry } from "./requests";

interface EntryForm {
  stored?: Entry;
  /** The form's fields, filled from an entry. */
  bodyOf: (entry: Entry) => Entry;
  /** All fields except the place. */
  parts: Part<Entry>[];
  /** Whether the form holds something unsaved. */
  isChanged: boolean;
  /** Asked before the entry is deleted. */
  question: { title: string; message: string };
  /** Names the entry in a message that comes after the user has left the form. */
  nameOf: (entry: Entry) => string;
}

/** Saves or deletes the entry of a form, then closes the form. */
export function useEntry(book: BookName, { stored, bodyOf, parts, isChanged, question, nameOf }: EntryForm) {
  const { isFocused, goBack } = useNavigation();
  const { user } = useUser();
  const leave = useLeave(isChanged);
  const { name } = entriesOf(book);
  const finish = (deed: string, entry: Entry) => {
    const what = leave(goBack) ? "Data" : `Data ${nameOf(entry)}`;
    setTimeout(() => showToast(`${what} berhasil ${deed}`), 500);
  };
  const [merge, isSaving] = useRowMerge<Entry, Entry>({
    stored,
    list: entriesOf(book),
    size: 100,
    fieldsOf: bodyOf,
    parts: [...parts, placePart],
  });
  const [send] = useCreate<Entry, { body: Entry }>({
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
    busy: isSaving || removing.isLoading,
    // A second tap can still reach the form while it slides away.
    save: (body: Entry) =>
      isFocused() && merge(body, (fields) => send({ body: { ...fields, created_by_name: user?.name } })),
    remove:
      stored && (() => askDelete({ ...question, onYes: () => remove({ addOnUrl: path`?id=${stored.id ?? ""}` }) })),
  };
}

import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import { askDelete } from "../../../core/askDelete";
import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import type { Call } from "../../../core/request";
import { path } from "../../../core/request";
import { useCreate } from "../../../core/useCreate";
import { useUnsaved } from "../../../core/useUnsaved";
import type { GuestVisit, PatrolReport } from "./records";
import { type BookName, entriesOf, writeEntry } from "./requests";

type Entry = Partial<GuestVisit & PatrolReport>;

/**
 * By these a new entry is known, should its answer have been lost. Some guests come every week with the same errand, but
 * not in the same second; and a photo's address is like no other.
 */
const texts: Record<BookName, (keyof Entry)[]> = {
  visits: ["name", "phone", "visit"],
  patrols: ["notes", "files"],
};

interface EntryForm {
  stored?: Entry;
  /** Something was typed that isn't saved yet. */
  isChanged: boolean;
  /** Before the entry is deleted. */
  question: { title: string; message: string };
}

/** Keeps the one entry of a form, or deletes it; then the form closes. */
export function useEntry(book: BookName, { stored, isChanged, question }: EntryForm) {
  const { isFocused, goBack } = useNavigation();
  const withoutAsking = useUnsaved(isChanged);
  const { name } = entriesOf(book);
  const done = (deed: string) => () => {
    if (isFocused()) withoutAsking(goBack);
    setTimeout(() => showToast(`Data berhasil ${deed}`), 500);
  };
  const sent = useRef<Entry[]>([]).current;
  const isSent = (held: Entry) =>
    sent.some((body) => texts[book].every((field) => String(held[field] ?? "") === String(body[field] ?? "")));
  const latest = { ...entriesOf(book), params: { pagination: true, size: 10, page: 0 } } as Call<{ items: Entry[] }>;
  const [create, creating] = useCreate<unknown, { items: Entry[] }>({
    ...writeEntry(book, "post"),
    held: latest,
    find: (entries) => entries.find(isSent),
    certain: true,
    amend: (held, { body }) => ({ ...writeEntry(book, "patch"), body: { ...body, id: (held as Entry).id } }),
    onSuccess: done("disimpan"),
  });
  const onSettled = () => refresh(name);
  const [change, changing] = useMutation({ ...writeEntry(book, "patch"), onSuccess: done("disimpan"), onSettled });
  const [remove, removing] = useMutation({ ...writeEntry(book, "delete"), onSuccess: done("dihapus"), onSettled });

  const id = stored?.id;
  return {
    busy: creating.isLoading || changing.isLoading || removing.isLoading,
    save: (body: Entry) => {
      // A last tap reaches the form while it slides away.
      if (!isFocused()) return;
      if (id) return change({ body: { ...body, id } });
      sent.push(body);
      create({ body });
    },
    remove: id ? () => askDelete({ ...question, onYes: () => remove({ addOnUrl: path`?id=${id}` }) }) : undefined,
  };
}

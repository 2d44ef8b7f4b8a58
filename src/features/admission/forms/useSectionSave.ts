import { useRef, useState } from "react";
import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import type { Call } from "../../../core/request";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
import { useThere } from "../../../core/useThere";
import { useUnsaved } from "../../../core/useUnsaved";
import { type Section, saveSection } from "../requests";

interface SectionSave<Entry> {
  form: { formState: { isDirty: boolean } };
  section: Section;
  nup?: string;
  /** Something is stored already, and is replaced. */
  again: boolean;
  /** Where a new entry shows, so that it is made once. */
  held: Call<Entry[]>;
  find: (entries: Entry[], body: never) => Entry | undefined;
  /** What replaces such an entry when more was typed before its answer came. */
  amend?: (entry: Entry, body: never) => { nup?: string; body: object };
  /** Leaves the form. */
  onSaved: (entry?: Entry) => void;
}

export const INCOMPLETE = "Harap isi semua data yang diminta.";

/** Sends a section of the registration. From success until the form has gone, it can't be sent again. */
export function useSectionSave<Entry>({ form, section, nup, again, held, find, ...props }: SectionSave<Entry>) {
  const { amend, onSaved } = props;
  const { user } = useUser();
  const there = useThere();
  const [saved, setSaved] = useState(false);
  const withoutAsking = useUnsaved(form.formState.isDirty && !saved);
  const onSuccess = (entry?: Entry) => {
    setSaved(true);
    refresh(held.name);
    // Whoever has left already stays where they are.
    if (there.current) withoutAsking(() => onSaved(entry));
  };
  /** One of these may be stored although no answer came. */
  const sent = useRef<object[]>([]).current;
  const isNews = (body?: object) => sent.some((earlier) => JSON.stringify(earlier) !== JSON.stringify(body));
  const [create, creating] = useCreate<Entry, Entry[]>({
    ...saveSection<Entry>(section, nup),
    needsData: true,
    held,
    find: (entries) => sent.flatMap((body) => find(entries, body as never) ?? [])[0],
    amend: (entry, { body }) => {
      if (!amend || !isNews(body)) return undefined;
      const change = amend(entry, body as never);
      return { ...saveSection<Entry>(section, change.nup ?? nup, true), body: change.body };
    },
    onSuccess,
  });
  const [change, changing] = useMutation<Entry>({ ...saveSection<Entry>(section, nup, true), onSuccess });
  const save = (typed: object) => {
    if (!user?.name) return showToast(INCOMPLETE);
    if (saved) return;
    const body = { creator_name: user.name, ...typed };
    sent.push(body);
    (again ? change : create)({ body });
  };
  return [save, creating.isLoading || changing.isLoading || saved] as const;
}

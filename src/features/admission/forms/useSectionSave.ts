import { useState } from "react";
import { showToast } from "../../../core/messages";
import { useMutation } from "../../../core/mutations";
import type { Call } from "../../../core/request";
import { useCreate } from "../../../core/useCreate";
import { useUser } from "../../../core/user";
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
  onSaved: (entry?: Entry) => void;
}

export const INCOMPLETE = "Harap isi semua data yang diminta.";

/** Sends a section of the registration. From success until the form has gone, it can't be sent again. */
export function useSectionSave<Entry>({ form, section, nup, again, held, find, onSaved }: SectionSave<Entry>) {
  const { user } = useUser();
  const [saved, setSaved] = useState(false);
  const withoutAsking = useUnsaved(form.formState.isDirty && !saved);
  const onSuccess = (entry?: Entry) => {
    setSaved(true);
    withoutAsking(() => onSaved(entry));
  };
  const [create, creating] = useCreate<Entry, Entry[]>({
    ...saveSection<Entry>(section, nup),
    needsData: true,
    held,
    find: (entries, { body }) => find(entries, body as never),
    onSuccess,
  });
  const [change, changing] = useMutation<Entry>({ ...saveSection<Entry>(section, nup, true), onSuccess });
  const save = (body: object) => {
    if (!user?.name) showToast(INCOMPLETE);
    else if (!saved) (again ? change : create)({ body: { creator_name: user.name, ...body } });
  };
  return [save, creating.isLoading || changing.isLoading || saved] as const;
}

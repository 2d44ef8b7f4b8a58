import { showToast } from "../../../core/messages";
import { goBack } from "../../../core/navigation";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import { type Section, saveSection } from "../requests";

type Body = Record<string, unknown>;

interface SectionSave<Entry> {
  form: { formState: { isDirty: boolean } };
  section: Section;
  /** Tells whoever has left the form already what was saved. */
  title: string;
  nup?: string;
  /** What is there already, and is replaced. */
  stored?: Entry;
  /** Names it in the body, where a section has several. */
  replacing?: (entry: Entry, body: Body) => object;
  /** Where the form leads; back without it. */
  onSaved?: (leave: (way: () => void) => void, entry?: Entry) => void;
}

export const INCOMPLETE = "Harap isi semua data yang diminta.";

/** Sends a section of the registration, after which the form closes. */
export function useSectionSave<Entry extends { id: number; nup?: string }>({
  form,
  section,
  title,
  nup,
  stored,
  replacing = (_, body) => body,
  onSaved = (leave) => leave(goBack),
}: SectionSave<Entry>) {
  const { user } = useUser();
  const leave = useLeave(form.formState.isDirty);
  const [send, { isLoading }] = useCreate<Entry, { body: Body }>({
    ...saveSection<Entry>(section, nup),
    needsData: true,
    refreshes: ["ppdb_student_list", "ppdb_student_detail", "ppdb_schools", "ppdb_documents"],
    stored,
    amend: (entry, { body }) => ({
      ...saveSection<Entry>(section, nup ?? entry.nup, true),
      body: replacing(entry, body),
    }),
    onSuccess: (entry) => onSaved((way) => leave(way) || showToast(`${title} berhasil disimpan.`), entry),
  });
  const save = (body: Body) =>
    user?.name ? send({ body: { creator_name: user.name, ...body } }) : showToast(INCOMPLETE);
  return [save, isLoading] as const;
}

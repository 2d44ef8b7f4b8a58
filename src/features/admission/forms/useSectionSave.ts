import { useNavigation } from "@react-navigation/native";
import { showToast } from "../../../core/messages";
import { goBack } from "../../../core/navigation";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useMerge } from "../../../core/useMerge";
import { useUser } from "../../../core/user";
import type { Part } from "../../../helpers/merge";
import { type Section, saveSection } from "../requests";

type Body = Record<string, unknown>;

interface SectionSave<Fields, Entry> {
  /** Something was typed or chosen that isn't saved yet. */
  isChanged: boolean;
  section: Section;
  /** Tells whoever has left the form already what was saved. */
  title: string;
  nup?: string;
  /** What the form was opened with. */
  stored?: Entry;
  /** Gets that as it is now: the other parent fills in the same forms. */
  read: () => Promise<Entry | undefined>;
  /** Whether the section itself was saved before, and is replaced. */
  isThere?: (now: Entry) => boolean;
  /** What the form holds of it. */
  fieldsOf: (entry?: Entry) => Fields;
  parts: Part<Fields>[];
  bodyOf: (fields: Fields, now?: Entry) => Body;
  /** Names it in the body, where a section has several. */
  replacing?: (entry: Entry, body: Body) => object;
  /** Where the form leads; back without it. */
  onSaved?: (leave: (way: () => void) => void, entry: Entry | undefined, isNew: boolean) => void;
}

export const INCOMPLETE = "Harap isi semua data yang diminta.";

/** Sends a section of the registration, after which the form closes. */
export function useSectionSave<Fields extends object, Entry extends { id: number; nup?: string }>({
  isChanged,
  section,
  title,
  nup,
  stored,
  read,
  isThere = () => true,
  fieldsOf,
  parts,
  bodyOf,
  replacing = (_, body) => body,
  onSaved = (leave) => leave(goBack),
}: SectionSave<Fields, Entry>) {
  const { isFocused } = useNavigation();
  const { user } = useUser();
  const leave = useLeave(isChanged);
  const [merge, isSaving] = useMerge({ opened: fieldsOf(stored), read, fieldsOf, parts });
  const [send] = useCreate<Entry, { body: Body; stored?: Entry }>({
    ...saveSection<Entry>(section, nup),
    needsData: true,
    refreshes: ["ppdb_student_list", "ppdb_student_detail", "ppdb_schools", "ppdb_documents"],
    amend: (entry, { body }) => ({
      ...saveSection<Entry>(section, nup ?? entry.nup, true),
      body: replacing(entry, body),
    }),
    onSuccess: (entry, { stored }) =>
      onSaved((way) => leave(way) || showToast(`${title} berhasil disimpan.`), entry, !stored),
  });
  const save = (typed: Fields) => {
    if (!user?.name) return showToast(INCOMPLETE);
    const creator_name = user.name;
    // A last tap reaches the form while it slides away.
    if (isFocused())
      merge(typed, (fields, now) =>
        send({ body: { creator_name, ...bodyOf(fields, now) }, stored: now && isThere(now) ? now : undefined }),
      );
  };
  return [save, isSaving] as const;
}

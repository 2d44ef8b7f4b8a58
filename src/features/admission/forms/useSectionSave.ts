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
  /** Whether the user has typed or chosen something that isn't saved yet. */
  isChanged: boolean;
  section: Section;
  /** What was saved. The message to a user who has left the form meanwhile begins with this. */
  title: string;
  nup?: string;
  /** The entry with which the form was opened. */
  stored?: Entry;
  /** Reads the entry as it is now: the other parent may have changed it meanwhile. */
  read: () => Promise<Entry | undefined>;
  /** Whether this section was saved before. Then the service replaces it. */
  isThere?: (now: Entry) => boolean;
  /** The form's fields, as the entry fills them. */
  fieldsOf: (entry?: Entry) => Fields;
  parts: Part<Fields>[];
  bodyOf: (fields: Fields, now?: Entry) => Body;
  /** Adds to the body which entry it replaces. */
  replacing?: (entry: Entry, body: Body) => object;
  /** Leaves the form once it is saved. By default it goes back. */
  onSaved?: (leave: (way: () => void) => void, entry: Entry | undefined, isNew: boolean) => void;
}

export const INCOMPLETE = "Harap isi semua data yang diminta.";

/** Saves a section of the registration, then closes the form. */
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
    // After the form was saved, a tap may still reach it while it slides away.
    if (isFocused())
      merge(typed, (fields, now) =>
        send({ body: { creator_name, ...bodyOf(fields, now) }, stored: now && isThere(now) ? now : undefined }),
      );
  };
  return [save, isSaving] as const;
}

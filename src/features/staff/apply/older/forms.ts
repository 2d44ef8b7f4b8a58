import type { ComponentProps } from "react";
import type { Animation } from "../../../../components/look/Animation";
import type { User } from "../../../../core/records";
import { buildings, dormitories, extentOf, type PlaceList, schools } from "../application";
import type { Place } from "../records";
import type { ChosenPlace } from "../usePlaceChoice";

interface Sending {
  user: User;
  /** The place that was chosen last comes first. */
  chosen: ChosenPlace[];
  lists: (PlaceList & { rows?: Place[] })[];
}

export interface OlderForm {
  label: string;
  animation: ComponentProps<typeof Animation>["name"];
  lists: PlaceList[];
  title: string;
  /** Says what the user can change after the approval. Ends with "Admin", since the institution's name follows. */
  later?: string;
  /** The message to a user who has chosen no place. Without it the user may apply without a place. */
  empty?: string;
  bodyOf?: (sending: Sending) => object;
}

const changeable = (what: string) =>
  `Jika Verifikasi telah diterima, Anda dapat mengubah ${what} dengan menghubungi Admin`;

const atSchools = (where: string, later = where) => ({
  lists: [schools],
  title: `Harap memilih 1 atau lebih sekolah tempat Anda ${where}.`,
  later: changeable(`sekolah tempat Anda ${later}`),
  empty: "Harap memilih minimal satu sekolah",
});
const alone = (name: string) => ({
  label: `Verifikasi Sebagai ${name}`,
  lists: [],
  title: `Verifikasi diri Anda sebagai ${name}`,
});

/** The forms of the older screens, each of which is for one role. */
export const olderForms = {
  teacher: { label: "Verifikasi Sebagai Guru", animation: "teacher", ...atSchools("mengajar") },
  ustadz: { animation: "teacher", ...alone("Ustadz") },
  counsellor: {
    label: "Verifikasi Sebagai Konselor",
    animation: "teacher",
    ...atSchools("melakukan Bimbingan Konseling"),
  },
  paramedic: { animation: "doctor", ...alone("Paramedis") },
  picket: {
    label: "Verifikasi Sebagai Petugas Piket",
    animation: "picket",
    ...atSchools("melaksanakan piket"),
    bodyOf: ({ user, chosen }) => ({
      schools: chosen.map(({ kind: _, ...school }) => school),
      user_fullname: user.name ?? "",
      user_phone: user.phone ?? "",
    }),
  },
  tutor: {
    label: "Verifikasi Sebagai Tutor",
    animation: "teacher",
    ...atSchools("mengajar", "mengajar tutorial"),
  },
  security: {
    label: "Verifikasi Sebagai Keamanan",
    animation: "security",
    lists: [schools, dormitories],
    title: "Harap memilih 1 atau lebih asrama/sekolah tempat Anda melakukan pengamanan.",
    later: changeable("asrama tempat anda melakukan pengamanan"),
    empty: "Harap memilih minimal satu Sekolah/Asrama",
    bodyOf: (sending) => ({
      school_type: extentOf("schools", sending),
      schools: listed("schools", sending),
      dormitory_type: extentOf("dormitories", sending),
      dormitories: listed("dormitories", sending),
    }),
  },
  librarian: {
    label: "Verifikasi Sebagai Pustakawan",
    animation: "student",
    lists: [buildings],
    title: "Harap memilih 1 atau lebih sekolah tempat perpustakaan Anda.",
    later: changeable("sekolah tempat Anda mengajar"),
    empty: "Harap memilih minimal satu sekolah",
    bodyOf: ({ chosen }) => ({ nip: "", nuptk: "", building_list: chosen.map(({ id }) => id) }),
  },
} satisfies Record<string, OlderForm>;

/** For laundry and catering staff, who choose their duty on the screen before. */
export const hostelForm: OlderForm = {
  label: "Verifikasi",
  animation: "dormitory",
  lists: [dormitories],
  title: "Harap memilih 1 atau lebih asrama tempat Anda.",
  later: changeable("Asrama Anda"),
  empty: "Harap memilih minimal satu asrama",
};

export type OlderFormName = keyof typeof olderForms;

/** The ids of the chosen places, in the order of their list. */
const listed = (kind: PlaceList["kind"], { chosen, lists }: Sending): number[] =>
  lists
    .flatMap((list) => (list.kind === kind ? (list.rows ?? []) : []))
    .map(({ id }) => id)
    .filter((id) => chosen.some((place) => place.kind === kind && place.id === id));

export function olderBody(role: OlderFormName, sending: Sending): object {
  const { bodyOf }: OlderForm = olderForms[role];
  if (bodyOf) return bodyOf(sending);
  const school_id = sending.chosen.map(({ id }) => id);
  return { name: sending.user.name ?? "", nip: "", nuptk: "", note: "", school_id, apply_role: role };
}

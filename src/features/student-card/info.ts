import type { User } from "../../core/records";
import { isOne } from "../../core/roles";
import type { GuardianStudent } from "../students";

type Text = string | number | null | undefined;

/** Where the pupil is, and whether they are ill or have leave: for example "Di Pesantren | Sakit". */
export function conditionOf(student: GuardianStudent): string {
  if (isOne(student.pulang)) return "Pulang";
  return [
    "Di Pesantren",
    isOne(student.sick_condition) && "Sakit",
    isOne(student.permit_condition) && `Izin (${student.condition_remarks ?? ""})`,
  ]
    .filter(Boolean)
    .join(" | ");
}

/**
 * The pupil's guardians without the user. The service sends no ids of guardians, so the user is recognised by their
 * phone number. Parents may share an e-mail address. So it only counts if nobody has the user's number, which may have
 * changed.
 */
export function othersOf({ users }: GuardianStudent, user?: Pick<User, "phone" | "email">) {
  const guardians = users ?? [];
  const others = guardians.filter(({ user_phone }) => !user_phone || String(user_phone) !== String(user?.phone));
  if (others.length < guardians.length) return others;
  return guardians.filter(({ user_email }) => !user_email || user_email !== user?.email);
}

/** The school's name. It begins with the school's level, such as "SMP". */
function schoolOf({ school_level, school_name }: GuardianStudent): string {
  const [level, name] = [school_level?.toUpperCase() ?? "", school_name ?? ""];
  return name.startsWith(level) ? name : `${level} ${name}`.trim();
}

/** The rows of the page about a pupil, in their order. A row without a text shows "-". */
export function infoRows(student: GuardianStudent): [label: string, text: Text][] {
  const { class_level_name } = student;
  const optional = (label: string, text: Text): [string, Text][] => (text ? [[label, text]] : []);
  return [
    ["Nama", student.name],
    ["NIS", student.nis],
    ["NUP", student.nup],
    ["Status", conditionOf(student)],
    ...optional("Pondok Pesantren", student.ponpes_name),
    ...optional("Madrasah", student.madrasa_name),
    [student.madrasa_id ? "Sekolah Formal" : "Sekolah", schoolOf(student)],
    ["Kelas Sekarang", class_level_name ? `${class_level_name} - ${student.class ?? ""}` : "Belum Ada"],
    ["Tahun Masuk", student.year_start],
    ["Tahun Keluar", student.year_end || "Masih Aktif"],
  ];
}

import type { BoundField, FormRow } from "../../components/form/RecordForm";
import TextFormInput from "../../components/form/TextFormInput";
import { dayOf, formatDate } from "../../helpers/dates";
import { partsOf } from "../../helpers/merge";
import { toSentenceCase } from "../../helpers/text";
import { BirthPlace, ChoiceField } from "../verification";
import { groupNumber } from "./figures";
import { Banks } from "./NameChoices";
import type { CoopMember } from "./records";

/** The fields of the member card that a member may correct, in the service's order. */
export const cardOf = (member: CoopMember) => ({
  name: member.name ?? "",
  nik: member.nik ?? "",
  phone: member.phone ?? "",
  pob: member.pob ?? "",
  dob: member.dob ?? "",
  bank_account: member.bank_account ?? "",
  bank_account_no: member.bank_account_no ?? "",
  address: member.address ?? "",
  beneficiary_name: member.beneficiary_name ?? "",
  beneficiary_phone: member.beneficiary_phone ?? "",
});

export type Card = ReturnType<typeof cardOf>;

interface CardRow {
  label: string;
  shown: (member: CoopMember) => string | undefined;
  /** The field that the row edits. A row without a name can't be edited. */
  name?: keyof Card;
  kind?: FormRow<Card>["kind"];
}

/** A birth date that the member has just chosen is no text yet. */
const shownDay = (day?: Date | string) => formatDate(day instanceof Date ? dayOf(day) : day, true);

/**
 * A field with the ordinary keyboard: somebody without a number may say so in words, and the officers check the
 * answers.
 */
export const numberField = (field: BoundField) => <TextFormInput {...field} number keyboardType="default" />;

/** All rows of the member card, from top to bottom. */
export const cardRows: CardRow[] = [
  { label: "Nama", name: "name", shown: ({ name }) => name },
  { label: "NIA", shown: ({ nia }) => (nia ? groupNumber(nia) : "Menunggu Pengesahan Pengurus") },
  { label: "Jabatan", shown: ({ role }) => toSentenceCase(role) },
  { label: "NIK", name: "nik", kind: numberField, shown: ({ nik }) => nik },
  {
    label: "Tempat Lahir",
    name: "pob",
    shown: ({ pob }) => pob,
    kind: (field) => <BirthPlace {...field} />,
  },
  { label: "Tanggal Lahir", name: "dob", kind: "date", shown: ({ dob }) => shownDay(dob) },
  { label: "No HP", name: "phone", kind: numberField, shown: ({ phone }) => phone },
  {
    label: "Bank Rekening",
    name: "bank_account",
    shown: ({ bank_account }) => bank_account,
    kind: (field) => (
      <ChoiceField {...field} title="Pilih Bank">
        {(choose) => <Banks onChoose={({ value = "" }) => choose(value)} />}
      </ChoiceField>
    ),
  },
  {
    label: "No Rekening",
    name: "bank_account_no",
    kind: numberField,
    shown: ({ bank_account_no }) => bank_account_no,
  },
  { label: "Alamat", name: "address", shown: ({ address }) => address },
  { label: "Anggota Sejak", shown: ({ join_date }) => shownDay(join_date) },
  { label: "Ahli Waris", name: "beneficiary_name", shown: ({ beneficiary_name }) => beneficiary_name },
  {
    label: "No HP Ahli Waris",
    name: "beneficiary_phone",
    kind: numberField,
    shown: ({ beneficiary_phone }) => beneficiary_phone,
  },
];

export const cardParts = partsOf<Card>(
  cardRows.flatMap(({ name, label }) => (name ? [{ name, label }] : [])),
  [
    ["bank_account", "bank_account_no"],
    ["beneficiary_name", "beneficiary_phone"],
  ],
);

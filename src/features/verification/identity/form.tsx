import { RadioFormInput } from "../../../components/form/RadioFormInput";
import type { BoundField, FormRow } from "../../../components/form/RecordForm";
import TextFormInput, { type TextFormInputProps } from "../../../components/form/TextFormInput";
import { BirthDate } from "./BirthDate";
import { BirthPlace } from "./BirthPlace";
import { ChoiceField, OptionList } from "./ChoiceField";
import { jobs, marital_status, religions } from "./options";

/** An empty application. Its fields have the names that the savings service knows, in the service's order. */
export const emptyIdentity = {
  name: "",
  nickname: "",
  pob: "",
  dob: "",
  gender: "P",
  mother_name: "",
  job: "",
  marital_status: "",
  religion: "",
  address: "",
  address_rt: "",
  address_rw: "",
  postalcode: "",
  identity_no: "",
  ktp_image: "",
  selfie_image: "",
};

export type Identity = typeof emptyIdentity;

const text = (props: TextFormInputProps) => (field: BoundField) => <TextFormInput {...field} {...props} />;

const choice = (title: string, options: typeof jobs) => (field: BoundField) => (
  <ChoiceField {...field} title={title}>
    {(choose) => <OptionList options={options} onChoose={choose} />}
  </ChoiceField>
);

export const personRows: FormRow<Identity>[] = [
  { name: "name", label: "Nama Lengkap", kind: text({ editable: false, hints: "Sesuai nama saat daftar" }) },
  {
    name: "nickname",
    label: "Nama Tercetak di Kartu",
    kind: text({ maxLength: 16, placeholder: "Maks 16 karakter", hints: "Maks 16 karakter" }),
  },
  { name: "pob", label: "Tempat Lahir", kind: (field) => <BirthPlace {...field} /> },
  { name: "dob", label: "Tanggal Lahir", kind: (field) => <BirthDate {...field} /> },
  { name: "gender", label: "Gender", kind: (field) => <RadioFormInput {...field} /> },
  { name: "mother_name", label: "Nama Gadis Ibu Kandung" },
  { name: "job", label: "Pekerjaan Anda", kind: choice("Pilih Pekerjaan", jobs) },
  { name: "marital_status", label: "Status", kind: choice("Pilih Status", marital_status) },
  { name: "religion", label: "Agama", kind: choice("Pilih Agama", religions) },
];

export const addressRows: FormRow<Identity>[] = [
  { name: "address", label: "Alamat", kind: "note" },
  { name: "address_rt", label: "RT", kind: text({ number: true, maxLength: 5 }) },
  { name: "address_rw", label: "RW", kind: text({ number: true, maxLength: 5 }) },
  { name: "postalcode", label: "Kode Pos", kind: text({ number: true, minLength: 5, maxLength: 5 }) },
  { name: "identity_no", label: "Nomor KTP", kind: text({ number: true, minLength: 16, maxLength: 16 }) },
];

import { useState } from "react";
import { useForm } from "react-hook-form";
import { CheckBox } from "../../../components/form/CheckBox";
import DateFormInput from "../../../components/form/DateFormInput";
import { DatePicker } from "../../../components/form/DatePicker";
import { MySearchInput } from "../../../components/form/MySearchInput";
import { RadioButton } from "../../../components/form/RadioButton";
import { type FormRow, RecordForm } from "../../../components/form/RecordForm";
import { RNTextInput, type RNTextInputProps } from "../../../components/form/RNTextInput";
import { SearchDate } from "../../../components/form/SearchDate";
import SearchInput, { RNSearchInput } from "../../../components/form/SearchInput";
import TextFormInput from "../../../components/form/TextFormInput";
import { TextInput } from "../../../components/form/TextInput";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { ScrollView } from "../../../components/page/ScrollView";
import { Box, Text } from "../../../core/theme";
import { formatDateTime } from "../../../helpers/dates";
import { Section } from "./Section";

/** A text field that keeps what is typed, and shows below which value its caller gets. */
function FieldWithValue({ value: first = "", ...props }: RNTextInputProps) {
  const [value, setValue] = useState(first);
  return (
    <>
      <RNTextInput {...props} value={value} onChangeText={setValue} containerStyle={{ marginBottom: "xs" }} />
      <Text variant="overline" marginBottom="m">{`value: ${value}`}</Text>
    </>
  );
}

const lock = { icon: <Icons.Feather name="lock" size={18} /> };

const Texts = () => (
  <>
    <FieldWithValue title={{ label: "nilai", type: "require" }} hint="Dari 0 sampai 100" maxLength={10} number />
    <FieldWithValue title={{ label: "jumlah", type: "optional" }} prefix="Rp" dotted number value="25000" />
    <FieldWithValue label="berat" prefix="kg" prefixPosition="right" number />
    <FieldWithValue label="kata sandi" secureTextEntry autoComplete="current-password" textContentType="password" />
    <FieldWithValue label="catatan" numberOfLines={3} placeholder="Tulis di sini" />
    <FieldWithValue label="email" value="siti@rumah" touched error="Harap isi email dengan benar." />
    <FieldWithValue label="terkunci" value="Tidak dapat diubah" editable={false} rightIcon={lock} />
    <RNTextInput label="kota" placeholder="Pilih kota" onPress={() => {}} />
    <TextInput title="Topik" bordered placeholder="Tulis topik" />
    <TextInput title="Topik" bordered touched error="Data wajib diisi" />
  </>
);

function Searches() {
  const [searches, setSearches] = useState<string[]>([]);
  const add = (text: string) => setSearches((before) => [...before, text]);
  return (
    <>
      <SearchInput placeholder="Cari barang" onPress={() => add("(dibuka)")} />
      <RNSearchInput placeholder="cari pada awal" onSearch={add} />
      <MySearchInput placeholder="cari santri" onSearch={add} />
      <Text variant="caption">{`searches: ${searches.map((text) => `"${text}"`).join(", ")}`}</Text>
    </>
  );
}

function Choices() {
  const [chosen, setChosen] = useState("Hadir");
  const [notifies, setNotifies] = useState(true);
  return (
    <>
      {["Hadir", "Izin"].map((title) => (
        <RadioButton
          key={title}
          title={title}
          active={chosen === title}
          color="info"
          onPress={() => setChosen(title)}
        />
      ))}
      <RadioButton title="tidak tersedia" disabled />
      <RadioButton
        type="check"
        position="right"
        title="pilih semua"
        active={notifies}
        onPress={() => setNotifies(!notifies)}
      />
      <Box flexDirection="row" alignItems="center" gap="s">
        <CheckBox value={notifies} onPress={setNotifies} label="Kirim notifikasi" />
        <Text variant="body_2">Kirim notifikasi</Text>
      </Box>
    </>
  );
}

function Dates() {
  const [range, setRange] = useState("");
  const [birth, setBirth] = useState<Date>();
  const [open, setOpen] = useState(false);
  const show = ({ start, end }: { start: Date; end?: Date }) =>
    setRange([start, end].map((date) => formatDateTime(date, "DD-MM-YYYY HH:mm")).join(" - "));
  const [now] = useState(() => new Date());
  return (
    <Box gap="m">
      <Box backgroundColor="background" padding="s">
        <SearchDate onSearch={show} withSearchButton />
      </Box>
      <SearchDate onSearch={show} variant="select" mode="datetime" />
      <SearchDate
        onSearch={show}
        variant="onlyStart"
        bordered
        initialDate={{ start: now }}
        minimumDate={{ start: now }}
        customDateFormat="dddd, DD MMMM YYYY"
        placeholder={{ start: "Mulai tanggal" }}
      />
      <SearchDate onSearch={show} disabled />
      <Text variant="caption">{`range: ${range}`}</Text>
      <DateFormInput label="Tanggal Lahir" value={birth} setValue={setBirth} max={new Date(2009, 5, 30)} />
      <DateFormInput label="Jam Masuk" setValue={() => {}} mode="time" />
      <MainButton label="Pilih Tanggal dan Waktu" onPress={() => setOpen(true)} />
      <DatePicker
        show={open}
        onCancel={() => setOpen(false)}
        onSubmit={(date) => {
          setBirth(date);
          setOpen(false);
        }}
      />
    </Box>
  );
}

interface Candidate {
  name: string;
  nik: string;
  income: string;
  birth_date: string;
  password: string;
  alumni: string;
  nis: string;
  topic: string;
  notes: string;
  date_start: string;
}
const rows: FormRow<Candidate>[] = [
  { name: "name", label: "Nama Lengkap" },
  { name: "nik", label: "NIK", kind: (field) => <TextFormInput {...field} number minLength={16} maxLength={16} /> },
  { name: "income", label: "Penghasilan", kind: "amount", required: false },
  { name: "birth_date", label: "Tanggal Lahir", kind: "date" },
  { name: "password", label: "Kata Sandi", kind: (field) => <TextFormInput {...field} secure noSpaces /> },
  { name: "alumni", label: "Alumni (1: ya)", kind: "digits", required: false },
  { name: "nis", label: "NIS", when: ({ alumni }) => alumni === "1" },
  { name: "topic", label: "Topik", kind: "recordText" },
  { name: "notes", label: "Catatan", kind: "recordNote" },
  { name: "date_start", label: "Waktu Kejadian", kind: "recordMoment" },
];

function Form() {
  const form = useForm<Candidate>({ defaultValues: { name: "", alumni: "" } });
  const [saved, setSaved] = useState("");
  return (
    <>
      <RecordForm form={form} rows={rows} />
      <Box height={16} />
      <MainButton label="Simpan" onPress={form.handleSubmit((values) => setSaved(JSON.stringify(values)))} />
      <Text variant="caption">{saved}</Text>
    </>
  );
}

/** All fields for texts, searches, choices and dates, and a form made of such fields. */
export default function Fields() {
  return (
    <ScrollView style={{ backgroundColor: "white" }} contentContainerStyle={{ padding: 16 }}>
      <Section title="Texts">
        <Texts />
      </Section>
      <Section title="Searches">
        <Searches />
      </Section>
      <Section title="Choices">
        <Choices />
      </Section>
      <Section title="Dates">
        <Dates />
      </Section>
      <Section title="A form">
        <Form />
      </Section>
    </ScrollView>
  );
}

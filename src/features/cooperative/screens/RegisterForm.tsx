import { useRef } from "react";
import { type UseFormReturn, useForm } from "react-hook-form";
import { type FormRow, RecordForm } from "../../../components/form/RecordForm";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { showFloatingToast, showToast } from "../../../core/messages";
import { Box, Text } from "../../../core/theme";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import { BirthPlace, ChoiceField } from "../../verification";
import {
  type Application,
  type ApplicationBody,
  applicationBody,
  correctionOf,
  emptyApplication,
} from "../application";
import { numberField } from "../card";
import { Banks, Groups } from "../NameChoices";
import { registerMember, updateMember } from "../requests";

const personRows = (form: UseFormReturn<Application>): FormRow<Application>[] => [
  { name: "own_nik", label: "NIK Anda", kind: numberField },
  {
    name: "nik",
    label: "NIK Pendaftar",
    kind: (field) => (
      <Box flexDirection="row" alignItems="flex-end" gap="s">
        <Box flex={1}>{numberField(field)}</Box>
        <MainButton label="Sama" height={42} onPress={() => form.setValue("nik", form.getValues("own_nik"))} />
      </Box>
    ),
  },
  { name: "name", label: "Nama" },
  {
    name: "group",
    label: "Kelompok",
    kind: (field) => (
      <ChoiceField {...field} title="Pilih Kelompok">
        {(choose) => (
          <Groups
            onChoose={({ id = "", name }) => {
              form.setValue("group_id", id);
              choose(name);
            }}
          />
        )}
      </ChoiceField>
    ),
  },
  { name: "phone", label: "No HP", kind: numberField },
  { name: "pob", label: "Tempat Lahir", kind: (field) => <BirthPlace {...field} /> },
  { name: "dob", label: "Tanggal Lahir", kind: "date" },
  { name: "address", label: "Alamat" },
];

const bankRows = (form: UseFormReturn<Application>): FormRow<Application>[] => [
  {
    name: "bank",
    label: "Bank Rekening",
    kind: (field) => (
      <ChoiceField {...field} title="Pilih Bank">
        {(choose) => (
          <Banks
            onChoose={({ value = "", name }) => {
              form.setValue("bank_code", value);
              choose(name);
            }}
          />
        )}
      </ChoiceField>
    ),
  },
  { name: "account_no", label: "Nomor Rekening", kind: numberField },
];

const heirRows: FormRow<Application>[] = [
  { name: "heir_name", label: "Nama" },
  { name: "heir_phone", label: "No HP", kind: numberField },
];

/** No field is required or checked: the officers decide whether an application is complete. */
const free = (rows: FormRow<Application>[]) => rows.map((row) => ({ ...row, required: false }));

/** Applies for a membership: the user's own, or somebody else's. */
export default function RegisterForm({ navigation }: ScreenProps) {
  const { user } = useUser();
  const form = useForm<Application>({ defaultValues: { ...emptyApplication(), phone: user?.phone ?? "" } });
  const leave = useLeave(form.formState.isDirty);
  /** The groups that were sent so far. A correction can't change the group, so the first one stays. */
  const groups = useRef(new Set<ApplicationBody["group"]>()).current;
  const [send, { isLoading }] = useCreate({
    ...registerMember(),
    refreshes: ["status", "koperasi_status"],
    amend: ({ id }, { body }: { body: ApplicationBody }) => {
      if (groups.size > 1)
        showFloatingToast({ type: "warning", text1: "Kelompok yang pertama kali terkirim tetap berlaku." });
      return { ...updateMember(id), body: correctionOf(body) };
    },
    onSuccess: (_, { body }) => {
      if (!leave(() => navigation.replace("waiting"))) showToast(`Pendaftaran ${body.name} berhasil dikirim.`);
    },
  });
  const apply = () => {
    const body = applicationBody(form.getValues(), user);
    groups.add(body.group);
    return send({ body });
  };
  return (
    <Container loading={isLoading}>
      <ScrollView saving={isLoading} contentContainerStyle={{ padding: 16, gap: 16 }}>
        <RecordForm form={form} rows={free(personRows(form))} />
        <Text variant="title_2">Rekening Bank</Text>
        <RecordForm form={form} rows={free(bankRows(form))} />
        <Text variant="title_2">Ahli Waris</Text>
        <RecordForm form={form} rows={free(heirRows)} />
        <MainButton label="Daftar" onPress={apply} />
      </ScrollView>
    </Container>
  );
}

import type { ReactNode } from "react";
import type { FieldValues, UseFormReturn } from "react-hook-form";
import { type FormRow, RecordForm } from "../../../components/form/RecordForm";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";

interface SectionFormProps<Values extends FieldValues> {
  form: UseFormReturn<Values>;
  rows: FormRow<Values>[];
  saving: boolean;
  onSave: (values: Values) => void;
  /** Shown above the rows. */
  children?: ReactNode;
}

/** The form of one section of the registration. No field is required, since families may fill in the rest later. */
export const SectionForm = <Values extends FieldValues>({
  form,
  rows,
  saving,
  onSave,
  children,
}: SectionFormProps<Values>) => (
  <FormPage saving={saving}>
    {children}
    <RecordForm form={form} rows={rows.map((row) => ({ required: false, ...row }))} />
    <MainButton label="Simpan" loading={saving} onPress={() => onSave(form.getValues())} />
  </FormPage>
);

import { useState } from "react";
import type { BoundField } from "../../../components/form/RecordForm";
import { useFormField } from "../../../components/form/useFormField";
import { useUploading } from "./fields";

/** What a checkup's form holds of its document or picture. */
export interface CheckupFile {
  address: string;
  type?: string | null;
  caption: string;
}

/** A form's one file. While another is on its way the field is busy, and so is the form. */
export function useFileChoice(field: Omit<BoundField, "label">) {
  const { value, onChange } = useFormField(field, {});
  const tellForm = useUploading(field);
  const [busy, setBusy] = useState(false);
  const choose = async (ask: () => Promise<CheckupFile | undefined>) => {
    setBusy(true);
    tellForm(true);
    const chosen = await ask();
    if (chosen) onChange(chosen);
    setBusy(false);
    tellForm(false);
  };
  // A form puts its first value in the place of an undefined one.
  return { file: value as CheckupFile | null | undefined, busy, choose, clear: () => onChange(null) };
}

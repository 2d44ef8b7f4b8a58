import { PhotoBox } from "../../../components/capture/PhotoBox";
import { FieldFrame } from "../../../components/form/FieldFrame";
import type { BoundField, FormRow } from "../../../components/form/RecordForm";
import { RecordText } from "../../../components/form/recordFields";
import { useFormField } from "../../../components/form/useFormField";
import { Box } from "../../../core/theme";
import { photoWords } from "../../../helpers/merge";
import { RelationshipField } from "./RelationshipField";
import { labelOf, type StudentMahram } from "./records";

/** The form's values: those of a record or, without one, empty. */
export const valuesOf = (record?: StudentMahram) => ({
  relationship: record?.relationship ?? "",
  name: record?.name ?? "",
  user_identity_no: record?.user_identity_no ?? "",
  user_identity_image: record?.user_identity_image ?? "",
});

export type MahramValues = ReturnType<typeof valuesOf>;

const emptyMessage = "Data Tidak Boleh Kosong";

function CardPhoto(field: BoundField) {
  const { value, onChange, onBlur, message } = useFormField(field, { required: true }, "");
  return (
    <FieldFrame skin="plain" marginTop="m" label={field.label} message={message && `*${emptyMessage}`}>
      <Box flex={1} marginTop="s">
        <PhotoBox
          label={field.label}
          photo={value}
          onTake={onChange}
          onPress={onBlur}
          folder="mahrom"
          style={{ aspectRatio: 2 }}
        />
      </Box>
    </FieldFrame>
  );
}

export const rows: FormRow<MahramValues>[] = [
  {
    name: "relationship",
    label: "Pilih Hubungan Keluarga",
    kind: (field) => <RelationshipField {...field} emptyMessage={emptyMessage} />,
    says: (value) => labelOf(String(value)),
  },
  { name: "name", label: "Nama", kind: (field) => <RecordText {...field} emptyMessage={emptyMessage} /> },
  {
    name: "user_identity_no",
    label: "No KTP",
    kind: (field) => <RecordText {...field} emptyMessage={emptyMessage} digits={16} />,
  },
  { name: "user_identity_image", label: "Foto KTP", kind: (field) => <CardPhoto {...field} />, says: photoWords },
];

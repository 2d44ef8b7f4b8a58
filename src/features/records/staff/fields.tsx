import { useState } from "react";
import { ImageSelecter } from "../../../components/capture/ImageSelecter";
import { PhotoBox } from "../../../components/capture/PhotoBox";
import { FieldFrame } from "../../../components/form/FieldFrame";
import type { BoundField } from "../../../components/form/RecordForm";
import { SearchDate } from "../../../components/form/SearchDate";
import { SelectField } from "../../../components/form/SelectField";
import { useFormField } from "../../../components/form/useFormField";
import { Box, Text } from "../../../core/theme";
import { readDateTime } from "../../../helpers/dates";

const EMPTY = "*Data wajib diisi";

/** Whether a file of the form is on its way; saved meanwhile, the record would do without it. */
export const useUploading = ({ control }: Pick<BoundField, "control">) =>
  useFormField({ control, name: "uploading" }, {}, false).onChange as (busy: boolean) => void;

/** One of a few values, each with the name under which it is shown. */
export function ChoiceField({ names, ...field }: BoundField & { names: Record<string, string> }) {
  const { value, onChange } = useFormField(field, {});
  const [open, setOpen] = useState(false);
  const toggle = () => setOpen(!open);
  return (
    <SelectField
      label={field.label}
      options={Object.entries(names).map(([id, name]) => ({ id, name }))}
      value={names[value]}
      isChosen={({ id }) => id === value}
      onChoose={({ id }) => {
        onChange(id);
        setOpen(false);
      }}
      open={open}
      onToggle={toggle}
    />
  );
}

const dateOf = (value?: Date | string | null) =>
  typeof value === "string" ? readDateTime(value) : (value ?? undefined);

/** When something begins and ends; it holds `date_start` and `date_end`. */
export function SpanField({ label, ...field }: BoundField) {
  const start = useFormField({ ...field, name: "date_start" }, {});
  const end = useFormField(field, { required: true });
  const [held] = useState(() => ({ start: dateOf(start.value), end: dateOf(end.value) }));
  return (
    <Box marginTop="m">
      <Text variant="caption" marginBottom="s">
        {label}
      </Text>
      <SearchDate
        variant="select"
        mode="datetime"
        takesShown
        initialDate={held.start && { start: held.start, end: held.end }}
        onSearch={(span) => {
          // What wasn't chosen anew stays as the service has written it.
          if (span.start !== held.start) start.onChange(span.start);
          if (span.end !== held.end) end.onChange(span.end);
        }}
      />
      {!!end.message && (
        <Text variant="caption" color="danger" aria-live="polite">
          {EMPTY}
        </Text>
      )}
    </Box>
  );
}

/** Up to three pictures. */
export function PicturesField({ label, ...field }: BoundField) {
  const { value, onChange } = useFormField(field, {}, []);
  return (
    <Box marginTop="m">
      <ImageSelecter
        placeholder={label}
        selectedImages={value}
        setSelectedImages={onChange}
        maxImages={3}
        cropping={false}
        imageLocation=""
        onBusy={useUploading(field)}
      />
    </Box>
  );
}

/** One photo, by its address. */
export function PhotoField({ folder, required, ...field }: BoundField & { folder: string }) {
  const { value, onChange, message } = useFormField(field, { required });
  return (
    <FieldFrame skin="plain" style={{ marginTop: 16 }} label={field.label} message={message && EMPTY}>
      <Box flex={1} marginTop="s">
        <PhotoBox
          photo={value || undefined}
          onTake={onChange}
          onRemove={() => onChange("")}
          onBusy={useUploading(field)}
          label={field.label}
          folder={folder}
          whole
          cropping
          gallery
          style={{ aspectRatio: 2 }}
        />
      </Box>
    </FieldFrame>
  );
}

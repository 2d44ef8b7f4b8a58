import { ImageSelecter } from "../../../components/capture/ImageSelecter";
import { RadioButton } from "../../../components/form/RadioButton";
import { RNTextInput } from "../../../components/form/RNTextInput";
import { SearchDate } from "../../../components/form/SearchDate";
import { Box, Text } from "../../../core/theme";
import type { Draft } from "./draft";

interface LeaveFieldsProps {
  draft: Draft;
  onChange: (part: Partial<Draft>) => void;
}

const excuses = { sick: "Sakit", permission: "Izin/Cuti" } as const;

/** The fields of a request for leave: on which days, and why. */
export function LeaveFields({ draft, onChange }: LeaveFieldsProps) {
  const { start, days, excuse, remarks, evidence } = draft;
  return (
    <>
      <Box flexDirection="row" flexWrap="wrap" gap="m">
        <Box flex={1} minWidth={144}>
          <SearchDate
            variant="onlyStart"
            placeholder={{ start: "Mulai tanggal" }}
            customDateFormat="dddd, DD MMMM YYYY"
            initialDate={{ start }}
            onSearch={({ start }) => onChange({ start })}
            bordered
          />
        </Box>
        <RNTextInput
          label="Jumlah Hari ?"
          value={days}
          onChangeText={(days) => onChange({ days })}
          number
          dotted
          maxLength={3}
          showMaxLengthIndicator={false}
          prefix="Hari"
          prefixPosition="right"
          containerStyle={{ width: 120 }}
        />
      </Box>
      <Box>
        <Text variant="caption">Tipe</Text>
        <Box flexDirection="row">
          {(["sick", "permission"] as const).map((type) => (
            <RadioButton
              key={type}
              title={excuses[type]}
              active={excuse === type}
              onPress={() => onChange({ excuse: type })}
            />
          ))}
        </Box>
      </Box>
      <RNTextInput
        label="Uraian / Penjelasan Izin"
        placeholder="Tulis penjelasan anda disini."
        value={remarks}
        onChangeText={(text) => onChange({ remarks: text })}
        numberOfLines={2}
      />
      <ImageSelecter
        placeholder="Tambahkan Bukti"
        selectedImages={evidence ? [evidence] : []}
        setSelectedImages={([picture = ""]) => onChange({ evidence: picture })}
        maxImages={1}
      />
    </>
  );
}

import { ImageSelecter } from "../../../components/capture/ImageSelecter";
import { RadioButton } from "../../../components/form/RadioButton";
import { RNTextInput } from "../../../components/form/RNTextInput";
import { SearchDate } from "../../../components/form/SearchDate";
import { Box, Text } from "../../../core/theme";
import { ScoreAndWords } from "../ScoreAndWords";
import { type LksDraft, otherTheme } from "./lks";
import type { LksKind } from "./records";
import { ThemeSelecter, type ThemeSelecterProps } from "./ThemeSelecter";

interface LksFieldsProps {
  draft: LksDraft;
  onChange: (part: Partial<LksDraft>) => void;
  themes: ThemeSelecterProps["read"];
  /** Whether the evaluation exists already. Then its kind, month and theme can't be changed. */
  changing: boolean;
}

const kinds: [LksKind, string][] = [
  ["monthly", "Bulanan"],
  ["semester", "Akhir Semester"],
];

export const LksFields = ({ draft, onChange, themes, changing }: LksFieldsProps) => (
  <>
    {!changing && (
      <Box>
        <Text variant="caption">Jenis Penilaian</Text>
        <Box flexDirection="row">
          {kinds.map(([kind, title]) => (
            <RadioButton
              key={kind}
              title={title}
              active={draft.kind === kind}
              onPress={() => onChange({ kind, ...(kind === "semester" && { theme: otherTheme }) })}
            />
          ))}
        </Box>
      </Box>
    )}
    {draft.kind === "monthly" && (
      <>
        <SearchDate
          variant="onlyStart"
          placeholder={{ start: "Tanggal" }}
          customDateFormat="MMMM YYYY"
          initialDate={{ start: draft.month }}
          maximumDate={{ start: new Date() }}
          onSearch={({ start }) => onChange({ month: start })}
          disabled={changing}
          bordered
        />
        <ThemeSelecter
          read={themes}
          selected={draft.theme}
          setSelected={(theme) => onChange({ theme })}
          editable={!changing}
        />
        {draft.theme?.id === otherTheme.id && (
          <RNTextInput
            title={{ label: "Nama Tema", type: "optional" }}
            placeholder="Belajar Membaca"
            value={draft.themeName}
            onChangeText={(themeName) => onChange({ themeName })}
            containerStyle={{ marginBottom: undefined }}
          />
        )}
      </>
    )}
    <ScoreAndWords
      score={draft.score}
      words={draft.description}
      onScore={(score) => onChange({ score })}
      onWords={(description) => onChange({ description })}
    />
    <ImageSelecter
      placeholder={`${changing ? "Ganti" : "Tambahkan"} Foto`}
      selectedImages={draft.image ? [draft.image] : []}
      setSelectedImages={([image]) => onChange({ image })}
      maxImages={1}
    />
    {!changing && (
      <RadioButton
        type="check"
        title="Kirim notifikasi kepada Wali"
        textTransform="none"
        active={draft.notify}
        onPress={() => onChange({ notify: !draft.notify })}
      />
    )}
  </>
);

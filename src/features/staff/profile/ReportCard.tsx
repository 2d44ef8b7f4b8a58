import { StyleSheet } from "react-native";
import { Icons } from "../../../components/look/Icons";
import { Tap } from "../../../components/look/Tap";
import { askDelete } from "../../../core/askDelete";
import { Box, inks, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { RecordTexts } from "../../records";
import { isAuthor, type ReportKindName, reportKinds, type StaffReport } from "./reports";

interface ReportCardProps {
  kind: ReportKindName;
  data: StaffReport;
  /** Opens the report for its author to change. */
  onPress?: () => void;
  /** Called once the author has confirmed. */
  onDelete: () => void;
}

/** A counsellor's or a paramedic's report about a student. */
export function ReportCard({ kind, data, onPress, onDelete }: ReportCardProps) {
  const { heading, date, lines, deletion } = reportKinds[kind];
  const own = isAuthor(kind, data, useUser().user);
  const card = (
    <Box backgroundColor="background" padding="m" gap="xs" borderRadius="s" marginVertical="xs">
      <Box flexDirection="row" gap="s">
        <Box flex={1}>
          <Text variant="subtitle_2" color="primary">
            {data.student_name}
          </Text>
          <Text variant="caption" color="primary">{`${data.student_nis} / ${data.school_name}`}</Text>
          <Text variant="bold">{heading(data)}</Text>
          <Text variant="caption" color="greyDark">{`Tanggal ${date(data) ?? ""}`}</Text>
        </Box>
        {/* Keeps the text clear of the sign, which lies over the card: a button can't stand in another. */}
        {own && <Box width={20} />}
      </Box>
      <RecordTexts lines={lines(data)} />
      {!!data.guardian_reply && (
        <Box>
          <Text variant="smallbold">Komentar Wali :</Text>
          <Text variant="caption">{`- ${data.guardian_reply}`}</Text>
        </Box>
      )}
    </Box>
  );
  if (!own) return card;
  return (
    <Box>
      {onPress ? <Tap onPress={onPress}>{card}</Tap> : card}
      <Box style={styles.delete}>
        <Icons.Feather
          name="trash-2"
          size={20}
          color={inks.danger}
          label="Hapus laporan"
          onPress={() => askDelete({ ...deletion(data), onYes: onDelete })}
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ delete: { position: "absolute", top: 20, right: 16 } });

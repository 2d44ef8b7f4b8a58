import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icons } from "../../components/look/Icons";
import { Tap } from "../../components/look/Tap";
import { Box, type Color, inks, Text } from "../../core/theme";
import { RecordTexts } from "./RecordTexts";
import type { RecordLine } from "./records";

interface AuthorCardProps {
  /** Stands above the title. In a list about several pupils it names the pupil. */
  head?: ReactNode;
  title: RecordLine["text"];
  lines: RecordLine[];
  /** The guardian's comment on the record. */
  reply?: string | null;
  /** The lines below the guardian's comment. */
  foot?: RecordLine[];
  /** The card's colour. The default is white, so on a white page the card needs another one. */
  fill?: Color;
  /** Opens the record. Missing if the user may not change it. */
  onPress?: () => void;
  /** Asks whether to delete the record. Missing if the user may not delete it. */
  onDelete?: () => void;
  /** Stands at the bottom of the card. A tap on this part doesn't open the record. */
  children?: ReactNode;
}

/** A record as staff see it. */
export function AuthorCard({ head, title, lines, reply, foot = [], fill = "white", ...props }: AuthorCardProps) {
  const { onPress, onDelete, children } = props;
  const content = (
    <Box gap="xs">
      {/* Leaves room for the delete button. That lies over the card, since a button can't stand inside another one. */}
      <View style={onDelete && styles.clear}>
        {head}
        <Text variant="bold">{title}</Text>
      </View>
      <RecordTexts lines={lines} />
      {!!reply && (
        <Box>
          <Text variant="smallbold">Komentar Wali :</Text>
          <Text variant="caption">{`- ${reply}`}</Text>
        </Box>
      )}
      <RecordTexts lines={foot} />
    </Box>
  );
  return (
    <Box backgroundColor={fill} padding="m" gap="xs" borderRadius="s">
      {onPress ? <Tap onPress={onPress}>{content}</Tap> : content}
      {onDelete && (
        <View style={styles.delete}>
          <Icons.Feather name="trash-2" size={20} color={inks.danger} label="Hapus laporan" onPress={onDelete} />
        </View>
      )}
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({ clear: { paddingRight: 32 }, delete: { position: "absolute", top: 16, right: 16 } });

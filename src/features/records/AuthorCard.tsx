import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icons } from "../../components/look/Icons";
import { Tap } from "../../components/look/Tap";
import { Box, type Color, inks, Text } from "../../core/theme";
import { RecordTexts } from "./RecordTexts";
import type { RecordLine } from "./records";

interface AuthorCardProps {
  /** Above the title: whom it is about, in a list of several students. */
  head?: ReactNode;
  title: RecordLine["text"];
  lines: RecordLine[];
  /** What the guardian has said to it. */
  reply?: string | null;
  /** Under the reply. */
  foot?: RecordLine[];
  /** White stands out on a coloured page only. */
  fill?: Color;
  /** Opens it for its author to change. */
  onPress?: () => void;
  /** Asks whether it is to be deleted. */
  onDelete?: () => void;
  /** Under everything, and no part of what is pressed. */
  children?: ReactNode;
}

/** A record as staff see it. Only its author gets the two actions. */
export function AuthorCard({ head, title, lines, reply, foot = [], fill = "white", ...props }: AuthorCardProps) {
  const { onPress, onDelete, children } = props;
  const content = (
    <Box gap="xs">
      {/* Keeps the text clear of the sign, which lies over the card: a button can't stand in another. */}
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

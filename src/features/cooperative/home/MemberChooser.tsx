import { useState } from "react";
import { StyleSheet } from "react-native";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { raised } from "../../../components/look/raised";
import { Tap } from "../../../components/look/Tap";
import { BackButton } from "../../../components/page/BackButton";
import { Modal } from "../../../components/window/Modal";
import { goBack } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { memberNumber } from "../figures";
import type { CoopMember } from "../records";

interface MemberChooserProps {
  members?: CoopMember[];
  selected: number;
  onSelect: (index: number) => void;
  onAdd: () => void;
}

const numberOf = (member?: CoopMember) => (member?.status === "waiting" ? "Menunggu Verifikasi" : memberNumber(member));

/**
 * The bar at the top of the cooperative's home. It names the member who is shown, and opens a list of the account's
 * members.
 */
export function MemberChooser({ members = [], selected, onSelect, onAdd }: MemberChooserProps) {
  const [open, setOpen] = useState(false);
  const member = members[selected];
  const then = (act: () => void) => () => {
    setOpen(false);
    act();
  };
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" paddingRight="m">
      <BackButton onPress={goBack} />
      <Tap onPress={() => setOpen(true)} style={styles.chosen}>
        <Box flexShrink={1} alignItems="flex-end">
          <Text variant="bold" textAlign="right">
            {member?.name || "-"}
          </Text>
          <Text variant="caption">{memberNumber(member)}</Text>
        </Box>
        <Icons.Feather name="chevron-down" size={18} color="gray" />
      </Tap>
      <Modal isVisible={open} onDissmiss={() => setOpen(false)} backdropOpacity={0} style={styles.place}>
        <Box backgroundColor="white" borderRadius="s" style={styles.list}>
          {members.map((one, index) => (
            <Row
              key={one.id}
              title={one.name || "-"}
              lines={[numberOf(one)]}
              backgroundColor="transparent"
              onPress={then(() => onSelect(index))}
            />
          ))}
          <Row
            left={<Icons.Feather name="plus" size={18} color="gray" />}
            title="Tambah"
            backgroundColor="transparent"
            onPress={then(onAdd)}
          />
        </Box>
      </Modal>
    </Box>
  );
}

const styles = StyleSheet.create({
  chosen: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 8 },
  place: { justifyContent: "flex-start", alignItems: "flex-end", marginTop: 64 },
  list: { minWidth: "60%", maxWidth: "100%", ...raised(6) },
});

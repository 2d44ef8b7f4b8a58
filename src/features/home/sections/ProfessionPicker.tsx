import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { MainButton } from "../../../components/look/MainButton";
import { Picture } from "../../../components/look/Picture";
import { RNBottomModal } from "../../../components/window/BottomModal";
import { Box, Text } from "../../../core/theme";
import type { Profession } from "../../roles";
import { ProfessionItem } from "../../roles";

interface ProfessionPickerProps {
  data: Profession[];
  onChoose: (profession: Profession) => void;
}

/** Invites a user without a role to ask for one. */
export function ProfessionPicker({ data, onChoose }: ProfessionPickerProps) {
  const [open, setOpen] = useState(false);
  const choose = (profession: Profession) => {
    setOpen(false);
    // Opens the next screen only when the sheet has closed.
    setTimeout(() => onChoose(profession), 500);
  };
  return (
    <>
      <Box style={styles.banner} backgroundColor="primaryLightest">
        <Picture source={require("../../../assets/images/professions.png")} label="" style={styles.picture} />
        <Box flex={0.7} />
        <Box flex={1} alignItems="center">
          <Text variant="body_2" textAlign="center">
            Apakah anda seorang pengurus ?
          </Text>
          <Text variant="subtitle_2" color="primary" textAlign="center">
            Silahkan ajukan peran anda
          </Text>
          <MainButton
            label="Pilih Peran"
            height={45}
            containerStyle={{ marginTop: "m" }}
            onPress={() => setOpen(true)}
          />
        </Box>
      </Box>
      <RNBottomModal isVisible={open} onDismiss={() => setOpen(false)} title="Pilih Peran Anda">
        <ScrollView showsVerticalScrollIndicator={false}>
          {data.map((profession) => (
            <ProfessionItem key={profession.id} data={profession} onPress={() => choose(profession)} />
          ))}
        </ScrollView>
      </RNBottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "flex-end",
    marginHorizontal: 16,
    marginTop: 8,
    padding: 16,
    borderRadius: 16,
    overflow: "hidden",
  },
  picture: {
    position: "absolute",
    left: 0,
    bottom: 0,
    width: "42%",
    maxWidth: 160,
    aspectRatio: 4 / 3,
    borderRadius: 8,
  },
});

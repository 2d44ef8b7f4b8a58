import { useState } from "react";
import { MainButton } from "../../../components/look/MainButton";
import { MenuButton } from "../../../components/page/MenuButton";
import { ScrollView } from "../../../components/page/ScrollView";
import { Tabs } from "../../../components/page/Tabs";
import { SuccessModal } from "../../../components/window/SuccessModal";
import { askDelete } from "../../../core/askDelete";
import { showToast } from "../../../core/messages";
import { Box, Text } from "../../../core/theme";
import { Section } from "./Section";

const steps = ["Diterima", "Dicuci", "Selesai"];

function Menus() {
  const [step, setStep] = useState(steps[0]);
  const ask = () => askDelete({ what: "Peserta Siti", onYes: () => showToast("Dihapus") });
  const menu = (
    <MenuButton
      choices={[
        { label: "Ubah", icon: "edit-2", onPress: () => showToast("Ubah") },
        { label: "Hapus", icon: "trash-2", color: "danger", onPress: ask },
      ]}
    />
  );
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16 }}>
      <Section title="Menus">
        <Box flexDirection="row" justifyContent="space-between">
          <MenuButton
            label="Langkah"
            choices={steps.map((label) => ({
              label,
              checked: label === step,
              disabled: label === step,
              onPress: () => setStep(label),
            }))}
          >
            <Text variant="bold">{step}</Text>
          </MenuButton>
          {menu}
        </Box>
      </Section>
      <Box flexGrow={1} justifyContent="flex-end" alignItems="flex-end">
        {menu}
      </Box>
    </ScrollView>
  );
}

function Successes() {
  const [show, setShow] = useState(false);
  return (
    <Box padding="m">
      <MainButton label="SuccessModal" onPress={() => setShow(true)} />
      <SuccessModal
        {...{ show, setShow }}
        content={<Text textAlign="center">Pembayaran tagihan pendidikan berhasil.</Text>}
      />
    </Box>
  );
}

/** Tabs, menus and the window that tells of a success. */
export default function Pages() {
  return (
    <Tabs
      tabs={[
        { name: "Menus", content: <Menus /> },
        { name: "Successes", content: <Successes /> },
        { name: "Program Unggulan", content: <Text padding="m">Program Unggulan</Text> },
        { name: "Riwayat", content: <Text padding="m">Riwayat</Text> },
      ]}
    />
  );
}

import { type ComponentProps, type ReactNode, useState } from "react";
import { RNTextInput } from "../../../components/form/RNTextInput";
import { Button } from "../../../components/look/Button";
import { Card } from "../../../components/look/Card";
import { Divider } from "../../../components/look/Divider";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { popupImage } from "../../../components/look/popupImage";
import { StatusCard } from "../../../components/look/StatusCard";
import { FloatingButton } from "../../../components/page/FloatingButton";
import { Loading } from "../../../components/page/Loading";
import { ScrollView } from "../../../components/page/ScrollView";
import BottomModal, { RNBottomModal } from "../../../components/window/BottomModal";
import { Modal } from "../../../components/window/Modal";
import {
  type AlertOptions,
  closeAlert,
  type FloatingToast,
  showAlert,
  showFloatingToast,
  showToast,
} from "../../../core/messages";
import { Box, inkFor, Text } from "../../../core/theme";
import { wait } from "../../../helpers/dates";
import { LOGO } from "../../../settings/app";
import { Section } from "./Section";

const long =
  "Pembayaran syahriah bulan Desember belum dapat kami terima karena saldo tabungan santri tidak mencukupi. ";
const plus = <Icons.Feather name="plus" size={18} color={inkFor("primary")} />;

const buttons: ComponentProps<typeof Button>[] = [
  { label: "Biasa" },
  { label: "Dengan ikon", iconLeft: plus, bgColor: "primary" },
  { label: "Ke halaman lain", iconRight: plus, bgColor: "primary" },
  { label: "Kedua", secondary: true },
  { label: "Kedua, sibuk", secondary: true, loading: true },
  { label: "Sibuk", loading: true },
  { label: "Tidak tersedia", disabled: true },
  { label: "Dengan keterangan", description: { text: "Saldo Rp 50.000" } },
  { label: long, radius: "rounded" },
];

const alerts: Record<string, AlertOptions> = {
  Error: { title: "Gagal", message: "Harap isi nomor HP" },
  Success: { alertType: "success", title: "Berhasil", message: "Data telah disimpan." },
  Warning: {
    alertType: "warning",
    title: "Anda yakin ingin keluar ?",
    leftBtnLabel: "Tetap Disini",
    btnLabel: "Keluar",
  },
  Delete: { alertType: "delete", title: "Hapus data ?", message: long, leftBtnLabel: "Batal", btnLabel: "Hapus" },
  "Long alert": { title: long, message: long.repeat(12), btnLabel: "Saya mengerti dan akan mencoba lagi nanti" },
  "Without icon": { customIcon: "none", title: "Info", dismissable: true },
};

const toasts: Record<string, FloatingToast> = {
  Default: { text1: "Fitur tidak dapat diakses.", props: { customButton: { title: "Masuk", onPress: () => {} } } },
  Connected: { text1: "Internet telah kembali", type: "success" },
  "Long toast": { text1: long, text2: long.repeat(3), type: "warning", autoHide: false },
};

const windows: Record<string, (close: () => void, isVisible: boolean, content: ReactNode) => ReactNode> = {
  Dialog: (onDissmiss, isVisible, content) => (
    <Modal {...{ onDissmiss, isVisible }}>
      <Box backgroundColor="white" borderRadius="s" padding="m" width="100%">
        {content}
      </Box>
    </Modal>
  ),
  Page: (onDissmiss, isVisible, content) => (
    <Modal {...{ onDissmiss, isVisible }} variant="screen" headerTitle={long}>
      <ScrollView contentContainerStyle={{ padding: 16 }}>{content}</ScrollView>
    </Modal>
  ),
  Sheet: (onDismiss, isVisible, content) => (
    <RNBottomModal {...{ onDismiss, isVisible }} title="Filter">
      <ScrollView>{content}</ScrollView>
    </RNBottomModal>
  ),
  "Sheet as high as its content": (onDismiss, isVisible, content) => (
    <RNBottomModal {...{ onDismiss, isVisible }} title={long} height="auto" scrollDownToClose>
      <ScrollView>{content}</ScrollView>
    </RNBottomModal>
  ),
  "Dragged sheet": (onDismiss, visible, content) => (
    <BottomModal {...{ onDismiss, visible }}>
      <Box padding="m">{content}</Box>
    </BottomModal>
  ),
  Loading: (_, isVisible) => <Loading loading={isVisible} message="Mengunggah dokumen" />,
};

function Content({ close }: { close: () => void }) {
  const [note, setNote] = useState("");
  return (
    <>
      <Text variant="body_2" marginBottom="m">
        {long}
      </Text>
      <RNTextInput label="Alasan" value={note} onChangeText={setNote} />
      <MainButton label="Simpan" onPress={() => (note ? close() : showToast("Harap isi alasan"))} />
    </>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" gap="s">
    {children}
  </Box>
);

/** Buttons, messages, and all windows that open over a screen. */
export default function Windows() {
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const show = async (name: string) => {
    setOpen(name);
    if (name !== "Loading") return;
    await wait(2000);
    close();
  };
  return (
    <Box flex={1} backgroundColor="white">
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <Section title="Windows">
          <Row>
            {Object.entries(windows).map(([name, draw]) => (
              <Box key={name}>
                <Button label={name} secondary onPress={() => show(name)} />
                {draw(close, open === name, <Content close={close} />)}
              </Box>
            ))}
            <Button label="Picture" secondary onPress={() => popupImage(LOGO.square)} />
          </Row>
        </Section>
        <Section title="Alerts">
          <Row>
            {Object.entries(alerts).map(([name, options]) => (
              <Button
                key={name}
                label={name}
                secondary
                onPress={() => showAlert({ onPress: closeAlert, ...options })}
              />
            ))}
          </Row>
        </Section>
        <Section title="Toasts">
          <Row>
            {Object.entries(toasts).map(([name, options]) => (
              <Button key={name} label={name} secondary onPress={() => showFloatingToast(options)} />
            ))}
            <Button label="Short text" secondary onPress={() => showToast("Disalin")} />
          </Row>
        </Section>
        <Section title="Buttons">
          {buttons.map((props) => (
            <Button key={props.label} {...props} />
          ))}
        </Section>
        <Section title="Notices">
          {(["success", "warning", "info", "danger"] as const).map((type) => (
            <StatusCard key={type} type={type} title={type} message={long} onRefresh={() => {}} />
          ))}
          <StatusCard type="info" message={long} onPress={() => {}} />
          <Divider label="Atau Tambah Berdasarkan Asrama / Kelas" />
          <Card padding="m" borderRadius="s">
            <Text variant="body_2">{long}</Text>
          </Card>
        </Section>
        <Box height={80} />
      </ScrollView>
      <FloatingButton iconName="add" label="Tambah" />
    </Box>
  );
}

import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { backend, resetBackend } from "../../backend/app";
import { partners } from "../../backend/data/institution";
import { next } from "../../backend/faults";
import { stackOf } from "../../src/components/page/routes";
import { closeAlert } from "../../src/core/messages";
import type { User } from "../../src/core/records";
import { clearUser, setPesantren, setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { Text } from "../../src/core/theme";
import { VerificationInfo, VerifyPhoneModal } from "../../src/features/verification";
import { renderScreen } from "../render";

const Stack = stackOf({ home: { screen: VerificationInfo }, kyc: { screen: () => <Text>Formulir</Text> } });

function show(changes: Partial<User>) {
  store.dispatch(setUser({ ...backend.signIn("0812 0000 0211"), ...changes }));
  renderScreen(<Stack />);
}
const press = async (text: string) => {
  const found = (await screen.findAllByText(text)).at(-1);
  await act(async () => void fireEvent.press(found as never));
};

afterEach(() => {
  act(closeAlert);
  store.dispatch(clearUser());
  resetBackend();
  jest.restoreAllMocks();
});

const remarks = "Foto KTP tidak terbaca.";
const standard = "Mohon ulangi verifikasi dan lengkapi data anda dengan benar.";
it.each<[string, Partial<User>, string, string]>([
  [
    "phone",
    { verification: "", account_kyc: "waiting" },
    "Verifikasi Nomor HP Anda",
    "Mengapa Harus Verifikasi Nomor HP ?",
  ],
  ["identity", { verification: "phone" }, "Selamat! Verifikasi nomor HP Anda telah berhasil!", "Formulir"],
  [
    "patience",
    { verification: "both", account_kyc: "waiting" },
    "Data Anda sedang dalam proses verifikasi.",
    "Hubungi Kami",
  ],
  [
    "a reason",
    { verification: "phone", account_kyc: "rejected", kyc_decision_remarks: remarks },
    `Dengan alasan "${remarks}"\n${standard}`,
    "Formulir",
  ],
  ["no reason", { verification: "phone", account_kyc: "rejected" }, standard, "Formulir"],
])("asks for what is next (%s) and leads there", async (_, changes, notice, opened) => {
  show(changes);
  await press(notice);
  await screen.findByText(opened);
});

it("says nothing to a verified user, nor to a visitor", () => {
  show({ verification: "phone", account_kyc: "approved" });
  expect(screen.queryByRole("button")).toBeNull();
  act(() => void store.dispatch(clearUser()));
  expect(screen.queryByRole("button")).toBeNull();
});

it("sends one link for two taps, then closes and tells so; the introduction is read once", async () => {
  show({});
  const fetch = jest.spyOn(global, "fetch");
  await press("Verifikasi Nomor HP Anda");
  await press("Lanjut");
  await press("Kembali");
  await press("Lanjut");
  await press("Verifikasi Sekarang");
  await screen.findByText("+6281200000211");
  fireEvent.press(screen.getByRole("button", { name: "Tutup" }));
  await waitFor(() => expect(screen.queryByText("Nomor Anda:")).not.toBeOnTheScreen());

  await press("Verifikasi Nomor HP Anda");
  await screen.findByText("Nomor Anda:");
  next("POST", "/otp", "refuse", "Coba lagi nanti.");
  await press("Kirim");
  await screen.findByText("Coba lagi nanti.");
  const button = await screen.findByRole("button", { name: "Kirim" });
  fetch.mockClear();
  fireEvent.press(button);
  fireEvent.press(button);
  await screen.findByText("Pesan verifikasi telah dikirim ke nomor WA Anda.");
  await waitFor(() => expect(screen.queryByText("Nomor Anda:")).toBeNull());
  expect(fetch).toHaveBeenCalledTimes(1);
});

it("somebody with a wrong number writes to the administrators of the active institution", async () => {
  const open = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  show({ name: "Rina & Ana" });
  act(() => void store.dispatch(setPesantren(partners[2] as (typeof partners)[number])));
  await press("Verifikasi Nomor HP Anda");
  await screen.findByText(/pengguna aplikasi Merana\./);
  await press("Lanjut");
  await press("Verifikasi Sekarang");
  await press("Hubungi Admin");
  await press("Email");
  expect(String(open.mock.lastCall)).toBe(
    `mailto:bantuan@lumora.example?subject=Merana&body=${encodeURIComponent("Assalamualaikum Admin Merana, saya Rina & Ana nomor HP 6281200000211")}`,
  );
  await press("WhatsApp");
  await screen.findByText("Hubungi Kami");
  expect(screen.getByText("Hubungi kami melalui beberapa channel berikut.")).toBeOnTheScreen();
});

it("opens by itself only while the number isn't verified", async () => {
  store.dispatch(setUser({ ...backend.signIn("0812 0000 0211"), verification: "phone" }));
  renderScreen(<VerifyPhoneModal autoVerify />);
  await act(async () => {});
  expect(screen.queryByText(/berhasil diverifikasi/)).toBeNull();
  screen.unmount();
  store.dispatch(setUser({ verification: "" }));
  renderScreen(<VerifyPhoneModal autoVerify />);
  await press("Kembali");
  await waitFor(() => expect(screen.queryByText("Kembali")).not.toBeOnTheScreen());
});

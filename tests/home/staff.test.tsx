import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ScrollView, StyleSheet, type ViewStyle } from "react-native";
import { COLUMN_WIDTH } from "../../src/core/screen";
import { setFitur, setTABeranda, setUserProfessions } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import theme from "../../src/core/theme";
import { homeFeatures } from "../../src/features/roles/features";
import { APP_PROFESSIONS } from "../../src/features/roles/professions";
import { press } from "../showScreen";
import { showHome } from "./showHome";

afterEach(() => {
  store.dispatch(setTABeranda(false));
});

const maryam = "0812 0000 0215"; // teacher and tutor, not verified yet
const siti = "0812 0000 0201"; // a guardian without staff roles
const approved = { account_kyc: "approved", verification: "phone" } as const;
const pinned = () => store.getState().main.fitur;
const asksForSignIn = () => screen.findByText("Silahkan Masuk/Daftar Terlebih Dahulu.");

describe("the role box", () => {
  it("previews this build's roles to a visitor, who has to sign in", async () => {
    showHome();
    await screen.findByText("Peran di Dunavi");
    // Four cards a page.
    expect(screen.getAllByTestId("dot")).toHaveLength(Math.ceil(APP_PROFESSIONS.length / 4));
    await press("Sopir");
    await asksForSignIn();
  });

  it("shows somebody's own roles first, then the others", async () => {
    showHome(maryam, approved);
    await screen.findByText("Peran Anda");
    expect(screen.queryByText("Keamanan")).not.toBeOnTheScreen();
    await press("Tambah Peran Anda");
    await screen.findByText("Pilih Peran Anda");
    // As when the user's record has loaded anew, perhaps with another balance.
    act(() => void store.dispatch(setUserProfessions([...store.getState().main.userProfessions])));
    expect(screen.queryByText("Tutor")).not.toBeOnTheScreen();
    await press("Keamanan");
    await screen.findByText('academics {"screen":"role-verification","params":{"role":"security"}}');
  });

  it("offers roles to somebody who has none", async () => {
    showHome(siti);
    await press("Pilih Peran");
    await press("Sopir");
    await screen.findByText('academics {"screen":"hostel-verification","params":{"role":"driver"}}');
  });

  it("stays a preview until the tour of the screen is over", async () => {
    store.dispatch(setTABeranda(true));
    showHome(maryam, approved);
    await screen.findByText("Peran di Dunavi");
    expect(screen.queryByText("Menu Pilihan")).not.toBeOnTheScreen();
    await press("Tutor");
    await asksForSignIn();
  });

  it("marks the page that is in view", async () => {
    showHome();
    const isLit = ({ props }: { props: { style: ViewStyle } }) =>
      StyleSheet.flatten(props.style).backgroundColor === theme.colors.primary;
    const lit = () => screen.getAllByTestId("dot").findIndex(isLit);
    await screen.findByText("Peran di Dunavi");
    const pager = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.pagingEnabled);
    expect(lit()).toBe(0);
    fireEvent.scroll(pager as NonNullable<typeof pager>, { nativeEvent: { contentOffset: { x: COLUMN_WIDTH } } });
    expect(lit()).toBe(1);
  });
});

describe("the chosen menu", () => {
  const pin = (...names: string[]) => act(() => void store.dispatch(setFitur(names)));
  const openSheet = async () => {
    await press("Tambah");
    return screen.findByText("Tambah ke Menu Utama");
  };

  it("opens a feature in the one role that the user has of it, and else leaves the choice", async () => {
    store.dispatch(setFitur(["Presensi", "Mengajar"]));
    showHome(maryam, approved);
    await press("Mengajar");
    await screen.findByText(
      'academics {"screen":"select_profession","params":{"featureName":"Mengajar","professions":["Guru","Tutor"]}}',
    );
  });

  it("opens it at once for a tutor", async () => {
    store.dispatch(setFitur(["Mengajar"]));
    showHome("0812 0000 0204");
    await press("Mengajar");
    await screen.findByText('attendance {"screen":"teacher_journal","params":{"userType":"Tutor"}}');
  });

  it("is there only for the verified", async () => {
    showHome(maryam);
    await screen.findByText("Peran Anda");
    expect(screen.queryByText("Menu Pilihan")).not.toBeOnTheScreen();
  });

  it("pins a feature once the sheet has closed, and one only once", async () => {
    showHome(maryam, approved);
    await openSheet();
    await press("Nilai");
    expect(pinned()).toEqual([]);
    await press("Nilai");
    await waitFor(() => expect(pinned()).toEqual(["Nilai"]));
    await act(() => new Promise((done) => setTimeout(done, 100)));
    expect(pinned()).toEqual(["Nilai"]);
  });

  it("tells which roles give a feature that the user lacks, and leads to them", async () => {
    showHome(maryam, approved);
    await openSheet();
    await press("Mengaji");
    await screen.findByText(/^Fitur Mengaji membantu/);
    await press("Patroli");
    expect(screen.queryByText(/^Fitur Mengaji membantu/)).not.toBeOnTheScreen();
    await press("Keamanan");
    await screen.findByText('academics {"screen":"role-verification","params":{"role":"security"}}');
    expect(pinned()).toEqual([]);
  });

  it("has room for eight", async () => {
    const names = homeFeatures.map(({ name }) => name);
    showHome(maryam, approved);
    await screen.findByText("Menu Pilihan");
    pin(...names.slice(0, 8));
    const tiles = () => screen.queryByRole("button", { name: "Tambah" });
    expect(tiles()).not.toBeOnTheScreen();
    pin(...names.slice(0, 7));
    expect(tiles()).toBeOnTheScreen();
  });

  it("removes a tile only after asking", async () => {
    store.dispatch(setFitur(["Presensi", "Mengajar"]));
    showHome(maryam, approved);
    await press("Atur Menu");
    await press("Presensi");
    const question = "Hapus Presensi dari menu utama ?";
    await screen.findByText(question);
    await press("Batal");
    await waitFor(() => expect(screen.queryByText(question)).not.toBeOnTheScreen());
    expect(pinned()).toHaveLength(2);
    fireEvent.press(screen.getByRole("button", { name: "Hapus Presensi" }));
    await press("Hapus");
    expect(pinned()).toEqual(["Mengajar"]);
  });
});

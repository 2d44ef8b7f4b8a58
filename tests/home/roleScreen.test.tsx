import { screen } from "@testing-library/react-native";
import { stackOf } from "../../src/components/page/routes";
import { clearUser, setPesantren, setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { roleRoutes } from "../../src/features/home/routes";
import { renderScreen } from "../render";
import { press } from "../showScreen";

const Roles = stackOf(roleRoutes);
afterEach(() => void store.dispatch(clearUser()));

it("describes the role that was tapped", async () => {
  renderScreen(<Roles />);
  await press("Keamanan");
  await screen.findByText("Sebagai Keamanan, Anda dapat menggunakan fitur:");
  expect(screen.getByText("Patroli")).toBeOnTheScreen();
  expect(screen.queryByText("Mengajar")).not.toBeOnTheScreen();
});

it.each([
  ["a student", { college: 1 }, false],
  ["a lecturer who studies", { college: 1, lecturer: 3 }, true],
  ["somebody else", { college: "1" }, true],
])("shows %s the campus roles: %p %p", async (_, flags, shown) => {
  store.dispatch(setUser({ id: 1, ...flags }));
  renderScreen(<Roles />);
  await screen.findByText("Karyawan");
  expect(!!screen.queryByText("Dosen")).toBe(shown);
});

it("speaks of a school where the partner is one", async () => {
  store.dispatch(setPesantren({ package_name: "id.kelvano.mitra", name: "Mitra" }));
  renderScreen(<Roles />);
  await screen.findByText(/sivitas Sekolah seperti wali santri/);
});

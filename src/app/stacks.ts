import { stackOf } from "../components/base/routes";
import { homeRoutes } from "../features/home";
import { profileRoutes } from "../features/profile";
import { staffRoutes } from "../features/staff";

// A stack without a row of its own table isn't built yet.
export const academics = { screen: stackOf(staffRoutes), header: false };
export const koperasi = { title: "Koperasi" };
export const alumni = { title: "Alumni" };

export const Home = stackOf({
  ...homeRoutes,
  wallet: { title: "Tabungan" },
  academics,
  ppdb: { title: "Daftar Peserta Didik Baru" },
  student: { title: "Santri" },
  donation: { title: "ZISWAF" },
  koperasi,
  alumni,
});
export const Islami = stackOf({ islamipage: { title: "Islami" } });
export const Loket = stackOf({ loketpage: { title: "Loket" } });
export const Marketplace = stackOf({ marketpage: { title: "Belanja" } });
export const Profile = stackOf({
  ...profileRoutes,
  Daftar: { title: "Daftar" },
  "Ubah PIN": {},
  "Ubah Password": {},
  "Lupa PIN": {},
  security: { title: "Keamanan Akun" },
});
export const login = { title: "Masuk" };
export const Login = stackOf({ login });

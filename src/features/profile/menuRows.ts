import { Linking } from "react-native";
import type { IconName } from "../../components/look/Icons";
import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { callCustomerCenter } from "../../core/contact";
import { showAlert } from "../../core/messages";
import { navigate } from "../../core/navigation";
import { setOnboarded } from "../../core/slices/main";
import { store } from "../../core/store";
import { device } from "../../device/info";
import type { Branch } from "../../settings/app";
import { logOut } from "./logOut";
import { shareApp } from "./shareApp";

export interface MenuRow {
  text: string;
  glyph: IconName<"Ionicons">;
  alarming?: boolean;
  badge?: number;
  onPress: () => void;
}

const { app_name, playstore } = BRANCH_APP_DATA;

function introduce(): void {
  store.dispatch(setOnboarded(true));
  // The route to the slides exists only after the navigator has been drawn anew with this flag.
  setTimeout(() => navigate("welcome"));
}

function review(institution?: Branch): void {
  if (!institution?.released) navigate("waiting_release");
  else Linking.openURL(playstore).catch((error) => console.warn("[review]", error));
}

const askDeletion = () =>
  showAlert({
    alertType: "delete",
    title: "Apakah anda yakin akan menghapus akun anda ?",
    message:
      "Menghapus akun berarti saldo yg tersisa dan seluruh informasi yg ada terkait akun Anda akan dihapus & tidak dapat diakses kembali.",
    leftBtnLabel: "Batal",
    btnLabel: "Hapus Akun",
    onPress: () => {
      // Only the administrators can delete an account. The message to them names the user, so it is made before the
      // user is signed out.
      callCustomerCenter("Saya ingin menghapus akun saya beserta seluruh informasinya.");
      logOut();
    },
  });

/** The rows of the profile's menu, in groups with a line between them. */
export function menuOf(institution: Branch | undefined, unread: number, onLogOut: () => void): MenuRow[][] {
  const ios = device.platform === "ios";
  const about = { title: `Tentang ${app_name}`, url: institution?.website ?? BRANCH_APP_DATA.website };
  return [
    [
      {
        text: "Pemberitahuan",
        glyph: "notifications-outline",
        badge: unread,
        onPress: () => navigate("Pemberitahuan"),
      },
      { text: "Keamanan Akun", glyph: "shield-checkmark-outline", onPress: () => navigate("security") },
      { text: "Kegiatan Sekolah", glyph: "calendar-outline", onPress: () => navigate("KegiatanSekolah") },
    ],
    [
      { text: `Sekilas ${app_name}`, glyph: "albums-outline", onPress: introduce },
      { text: about.title, glyph: "information-circle-outline", onPress: () => navigate("webview", about) },
      { text: `Hubungi ${app_name}`, glyph: "chatbubbles-outline", onPress: () => callCustomerCenter() },
      ...(ios
        ? []
        : ([
            {
              text: `Bagikan Aplikasi ${app_name}`,
              glyph: "share-social-outline",
              onPress: () => void shareApp(institution?.name, app_name),
            },
            { text: `Beri ${app_name} Review`, glyph: "star-outline", onPress: () => review(institution) },
          ] satisfies MenuRow[])),
    ],
    ...(ios
      ? [[{ text: "Hapus Akun", glyph: "close-circle", alarming: true, onPress: askDeletion }] satisfies MenuRow[]]
      : []),
    [{ text: "Keluar", glyph: "log-out-outline", onPress: onLogOut }],
  ];
}

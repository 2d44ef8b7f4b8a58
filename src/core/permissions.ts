import {
  checkPermission,
  type Permission,
  type PermissionStatus,
  type Rationale,
  requestPermission,
} from "../device/permissions";
import { BRANCH_APP_DATA } from "./branchConfig";
import { showToast } from "./messages";
import { store } from "./store";

/** Why a permission can't be used; the other states have no text. */
const obstacles: Partial<Record<PermissionStatus, (name: string) => string>> = {
  unavailable: (name) => `Fitur ${name} tidak tersedia pada perangkat ini`,
  limited: (name) => `Izin ${name} terbatas: beberapa tindakan dimungkinkan`,
  blocked: (name) => `Izin ${name} ditolak, aktifkan izin pada pengaturan aplikasi untuk menggunakan fitur`,
};

/**
 * Asks the user for a permission, unless they have given it. Resolves to a text that says why it can't be used. After a
 * refusal just now there is no such text: a toast has told the user.
 */
export async function handlePermission(permission: Permission, name: string): Promise<string | undefined> {
  const status = await checkPermission(permission);
  // "limited": the user allows only their approximate position, but can be asked for the exact one. Android shows that
  // question twice at most. After that, and on an iPhone, the answer stays the same.
  if (status === "granted" || status === "unavailable") return obstacles[status]?.(name);

  const wish = `${store.getState().main.pesantren?.app_name || BRANCH_APP_DATA.app_name} membutuhkan akses ${name}`;
  const answer = await requestPermission(permission, {
    title: wish,
    message: `${wish} Anda.`,
    buttons: ["Tanya Nanti", "Jangan", "OK"],
  });
  if (answer === "granted" || answer === "limited") return obstacles[answer]?.(name);
  if (status === "blocked") return obstacles.blocked?.(name);
  showToast(`Izin ${name} ditolak.`);
  return undefined;
}

/** Asks for a permission in the screen's own words. Resolves to whether it can be used now. */
export async function askPermission(permission: Permission, rationale: Rationale): Promise<boolean> {
  const known = await checkPermission(permission);
  const isRefused = known === "denied" || known === "blocked";
  const status = isRefused ? await requestPermission(permission, rationale) : known;
  return status === "granted" || status === "limited";
}

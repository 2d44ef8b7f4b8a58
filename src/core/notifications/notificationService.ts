import { type Channel, type Notice, push } from "../../device/push";
import { storage } from "../../device/storage";
import { BRANCH_APP_TYPE } from "../../settings/app";
import { sheets } from "../messages";
import { navigate, type RouteParams } from "../navigation";
import { handlePermission } from "../permissions";
import { store } from "../store";
import { onNotLogined } from "../user";
import { paramsOf, targetOf } from "./routes";

const urgent = "high-priority";

/** Channels that exist on users' phones keep their ids. */
const channels: Channel[] = [
  { id: "sound", name: "Default Channel", importance: "HIGH" },
  { id: urgent, name: "high-priority Channel", importance: "HIGH" },
  { id: "min-priority", name: "min-priority Channel", importance: "MIN" },
  { id: "low-priority", name: "low-priority Channel", importance: "LOW" },
];

export async function createChannel(): Promise<void> {
  for (const channel of channels) await push.createChannel(channel);
}

export const getFirebaseMessageToken = () => push.token();

export const requestUserPermission = () => handlePermission("notifications", "Notifikasi");

/** Displays a message that arrived while the application is open. */
export const showNotification = (message: Notice) =>
  push.show({ ...message, subtitle: `Platform ${BRANCH_APP_TYPE} 4.0` }, urgent);

/** A tapped notice or item of the inbox, whose ids may be numbers. */
interface Tapped extends Pick<Notice, "title" | "body"> {
  data: { click_action?: string; image?: string; [field: string]: unknown };
}

/** Follows a tap; what leads nowhere is shown whole. */
export function onNotificationAction({ title, body, data }: Tapped): void {
  const target = targetOf(data.click_action);
  if (!target) sheets.show({ name: "notice", title, body, image: data.image });
  else if (store.getState().main.user) navigate("main", paramsOf(target, data) as RouteParams["main"]);
  else onNotLogined();
}

const lastKey = "@AS_KEY_LAST_INITIAL_NOTIFICATION_ID";

/** Follows the notice that started the application, once: the phone may report it again on later starts. */
export async function followLaunch(): Promise<void> {
  const notice = push.launching();
  if (!notice?.id || (await storage.getItem(lastKey)) === notice.id) return;
  await storage.setItem(lastKey, notice.id);
  onNotificationAction(notice);
}

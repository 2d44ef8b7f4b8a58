import type { Flag, PageData } from "../../core/records";
import type { Call } from "../../core/request";

/** The body is {name}. With "/photo" added to the address, it is {photo}: the address of an uploaded picture. */
export const changeProfile = (): Call => ({
  name: "profile",
  endpoint: "endpointUser",
  method: "patch",
  url: "user/profile",
});

export interface NotificationItem {
  id: number | string;
  title: string;
  content?: string;
  /** The text that an opened notice shows if `content` is empty. */
  body?: string;
  read?: Flag;
  created_on: string;
  /** What the notice is about. That decides which screen a tap on the notice opens. */
  click_action?: string;
  trx_code?: string;
  user_id?: number | string;
  student_id?: number | string;
  activity_id?: number | string;
  image?: string;
}

export type Inbox = PageData<NotificationItem> & { unread?: number | string | null };

export const inbox = (): Call<Inbox> => ({
  name: "notifications",
  endpoint: "endpointUser",
  url: "user/notifications",
  params: { user: true },
});

/** Marks notices as read. The body is {notification_id} or, for all notices, {read_all: 1}. */
export const readNotices = (): Call => ({
  name: "read_notification",
  endpoint: "endpointUser",
  method: "post",
  url: "user/notification/read",
});

export interface SchoolActivity {
  id: number | string;
  title: string;
  school_name?: string;
  location?: string;
  date_start: string;
  description?: string;
  /** One field, though its name has a dot: "present" once the user has checked in. */
  "activity_attendances.status"?: string;
}

/** Without a size the service decides how many activities it sends. */
export const schoolActivities = (
  search: string,
  size?: number,
): Call<{ items?: SchoolActivity[]; total_items?: number }> => ({
  name: "activity",
  endpoint: "endpointAcademics",
  url: "activity",
  params: { is_user: true, is_upcoming: false, search, size },
});

export const schoolActivity = (id: number | string): Call<SchoolActivity> => ({
  name: `activity_detail_${id}`,
  endpoint: "endpointAcademics",
  url: "activity/single",
  params: { id },
});

import * as Notifications from "expo-notifications";

/** A push message or a displayed notice. */
export interface Notice {
  /** Tells one tap from another. */
  id?: string;
  title?: string;
  body?: string;
  /** Where a tap leads, and under `image` the address of a picture. */
  data: Record<string, string | undefined>;
}

export interface Channel {
  id: string;
  name: string;
  importance: "HIGH" | "MIN" | "LOW";
}

const isPush = ({ request: { trigger } }: Notifications.Notification) =>
  !!trigger && "type" in trigger && trigger.type === "push";

function noticeOf({ date, request: { identifier, content, trigger } }: Notifications.Notification): Notice {
  const data = (content.data ?? {}) as Notice["data"];
  const remote = trigger && "remoteMessage" in trigger ? trigger.remoteMessage?.notification : undefined;
  return {
    id: `${identifier} ${date}`,
    // A message that was tapped while the application was closed brings its data only.
    title: content.title ?? data.title,
    body: content.body ?? data.body,
    data: { ...data, image: data.image ?? remote?.imageUrl ?? undefined },
  };
}

// A message that arrives while the application is open is displayed by `show`, in the application's own way.
Notifications.setNotificationHandler({
  handleNotification: async (notification) => {
    const shown = !isPush(notification);
    return { shouldShowBanner: shown, shouldShowList: shown, shouldPlaySound: shown, shouldSetBadge: false };
  },
});

/** iOS gives Apple's token, with which the messaging service can't reach the phone: such a phone has none. */
const usable = ({ type, data }: Notifications.DevicePushToken): string | undefined =>
  type === "android" ? data : undefined;

export const push = {
  token: async () => usable(await Notifications.getDevicePushTokenAsync()),
  onToken: (tell: (token?: string) => void) => Notifications.addPushTokenListener((token) => tell(usable(token))),
  /** What is sent to the token reaches nobody from then on, and the next one is another. Fails without a connection. */
  giveUpToken: () => Notifications.unregisterForNotificationsAsync(),

  createChannel: async ({ id, name, importance }: Channel) => {
    const details = { name, importance: Notifications.AndroidImportance[importance], enableVibrate: true };
    await Notifications.setNotificationChannelAsync(id, { ...details, showBadge: false });
  },
  show: async (notice: Notice & { subtitle: string }, channelId: string) => {
    const { id: _, ...content } = notice;
    await Notifications.scheduleNotificationAsync({ content, trigger: { channelId } });
  },

  /** Messages that arrive while the application is open. */
  onMessage: (tell: (notice: Notice) => void) =>
    Notifications.addNotificationReceivedListener((received) => {
      if (isPush(received)) tell(noticeOf(received));
    }),
  /** Taps while the application runs, be it open or in the background. */
  onTap: (tell: (notice: Notice) => void) =>
    Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      // Else, after the script has been restarted, it would pass for the tap that started the application.
      Notifications.clearLastNotificationResponse();
      tell(noticeOf(notification));
    }),
  /** The notice whose tap has started the application. */
  launching: (): Notice | undefined => {
    const response = Notifications.getLastNotificationResponse();
    return response ? noticeOf(response.notification) : undefined;
  },
};

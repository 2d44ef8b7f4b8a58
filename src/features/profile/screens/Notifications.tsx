import { PagedList } from "../../../components/list/PagedList";
import { Divider } from "../../../components/look/Divider";
import { MainButton } from "../../../components/look/MainButton";
import { Tap } from "../../../components/look/Tap";
import { Container } from "../../../components/page/Container";
import { useMutation } from "../../../core/mutations";
import { onNotificationAction } from "../../../core/notifications/notificationService";
import { refresh, useInfiniteQuery } from "../../../core/queries";
import { isOne } from "../../../core/roles";
import { setUnreadNotifications } from "../../../core/slices/main";
import { useAppDispatch, useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { formatDate } from "../../../helpers/dates";
import { withDashes } from "../../../helpers/text";
import { type Inbox, inbox, type NotificationItem, readNotices } from "../requests";

const refreshInbox = () => refresh("notifications");

/** The notices that the service keeps for the user. */
export default function Notifications() {
  const dispatch = useAppDispatch();
  const unread = useAppSelector(({ main }) => main.unread_notifications);
  const { paginatedData } = useInfiniteQuery({
    ...inbox(),
    onSuccess: ([first]: Inbox[]) => dispatch(setUnreadNotifications(Number(first?.unread) || 0)),
  });
  const [markRead] = useMutation({ ...readNotices(), onSuccess: refreshInbox });
  const [markAllRead, { isLoading }] = useMutation({ ...readNotices(), onSuccess: refreshInbox });

  const open = ({ title, content, body, ...data }: NotificationItem) => {
    markRead({ body: { notification_id: data.id } });
    onNotificationAction({ title, body: content || body, data });
  };

  return (
    <Container>
      <PagedList
        query={inbox()}
        renderItem={({ item }) => <Row notice={item} onPress={() => open(item)} />}
        ItemSeparatorComponent={Divider}
        emptyMessage="Belum ada pemberitahuan baru."
      />
      <Box padding="m">
        <MainButton
          label="Baca Semua"
          disabled={!paginatedData.length || unread === 0}
          loading={isLoading}
          onPress={() => markAllRead({ body: { read_all: 1 } })}
        />
      </Box>
    </Container>
  );
}

interface RowProps {
  notice: NotificationItem;
  onPress: () => void;
}

const Row = ({ notice: { title, content, created_on, read }, onPress }: RowProps) => (
  <Tap onPress={onPress} style={{ backgroundColor: isOne(read) ? "white" : "#f0f0fa" }}>
    <Box padding="m" gap="xs">
      <Text
        variant="subtitle_2"
        color="text"
        // Android keeps the last label until it gets another. After an empty one it reads the text.
        accessibilityLabel={isOne(read) ? "" : withDashes`Belum dibaca: ${title}`}
      >
        {title}
      </Text>
      {!!content && (
        <Text variant="body_2" color="greyText" numberOfLines={2}>
          {content}
        </Text>
      )}
      <Text variant="caption" color="greyDark">
        {formatDate(created_on)}
      </Text>
    </Box>
  </Tap>
);

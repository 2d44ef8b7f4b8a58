import { PagedList, type PagedListProps } from "../../../components/list/PagedList";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { AssignmentRow } from "../AssignmentRow";
import { CheckinRow } from "../CheckinRow";
import { assignmentHistories, checkinHistories, type HistoryParams } from "./requests";

/** All check-ins of the user, or all schools where they have worked. The route's name decides which of the two. */
export default function History({ route: { name, params = {} } }: ScreenProps<HistoryParams | undefined>) {
  const days = checkinHistories[name];
  const posts = assignmentHistories[name];
  // The older histories tell of a failure only on the page.
  const showError = name === "general_checkin_history";
  if (days) return <Rows query={{ ...days(params), showError }} renderItem={({ item }) => <CheckinRow day={item} />} />;
  return posts ? (
    <Rows query={{ ...posts(params), showError }} renderItem={({ item }) => <AssignmentRow post={item} />} />
  ) : null;
}

const white = { backgroundColor: "white" };

const Rows = <Item,>(list: PagedListProps<Item>) => (
  <Container>
    <PagedList
      emptyMessage="Tidak Ada Data"
      onEndReachedThreshold={3}
      style={white}
      contentContainerStyle={{ padding: 16, ...white }}
      {...list}
    />
  </Container>
);

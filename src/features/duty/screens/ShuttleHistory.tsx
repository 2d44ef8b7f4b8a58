import { DayHistory } from "../../../components/list/DayHistory";
import { Container } from "../../../components/page/Container";
import { useUser } from "../../../core/user";
import { runHistory } from "../requests";
import { RunCard } from "../shuttle/RunCard";

/** The driver's runs of one day. */
export default function ShuttleHistory() {
  const { user } = useUser();
  return (
    <Container backgroundColor="background">
      <DayHistory
        query={(day) => runHistory(user?.id, day)}
        renderItem={({ item: run }) => <RunCard run={run} />}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16 }}
      />
    </Container>
  );
}

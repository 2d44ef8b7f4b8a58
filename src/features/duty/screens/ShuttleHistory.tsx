import { DayHistory } from "../../../components/list/DayHistory";
import { Container } from "../../../components/page/Container";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { LogLine } from "../LogLine";
import { runHistory } from "../requests";
import { runTexts } from "../shuttle/history";

/** The runs of one day. */
export default function ShuttleHistory() {
  const { user } = useUser();
  return (
    <Container backgroundColor="background">
      <DayHistory
        query={(day) => runHistory(user?.id, day)}
        renderItem={({ item: run }) => {
          const { title, served } = runTexts(run);
          return (
            <Box padding="m" gap="xs" borderRadius="s" backgroundColor="white">
              {!!title && <Text variant="subtitle_2">{title}</Text>}
              <LogLine text={served} entry={run} />
              {!!run.staff_name && <Text variant="caption">{`Dibuat oleh ${run.staff_name}`}</Text>}
            </Box>
          );
        }}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16 }}
      />
    </Container>
  );
}

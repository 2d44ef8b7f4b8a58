import { Badge } from "../../../components/look/Badge";
import { Box } from "../../../core/theme";

/** The topics of a question or a book. */
export const TopicNames = ({ topics = [] }: { topics?: { topic_name: string }[] | null }) =>
  !!topics?.length && (
    <Box flexDirection="row" flexWrap="wrap" gap="xs">
      {[...new Set(topics.map(({ topic_name }) => topic_name))].map((name) => (
        <Badge key={name} text={name} fill="primaryLightest" variant="small" paddingVertical="xs" />
      ))}
    </Box>
  );

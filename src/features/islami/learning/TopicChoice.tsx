import { CheckBox } from "../../../components/form/CheckBox";
import { SchoolListItem } from "../../../components/list/SchoolListItem";
import { Box, Text } from "../../../core/theme";
import { isChosen, toggle } from "../../../helpers/choice";
import type { ExpertTopic } from "../records";

interface TopicChoiceProps {
  topics: ExpertTopic[];
  /** The topic that was chosen last comes first. */
  chosen: ExpertTopic[];
  onChange: (topics: ExpertTopic[]) => void;
}

/** Lets the user choose any number of topics for a question. */
export function TopicChoice({ topics, chosen, onChange }: TopicChoiceProps) {
  const hasAll = topics.length > 0 && chosen.length === topics.length;
  return (
    <Box gap="s">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text variant="body_2">Pilih Semua</Text>
        <CheckBox label="Pilih Semua" value={hasAll} onPress={() => onChange(hasAll ? [] : topics)} />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" columnGap="s">
        {topics.map((topic) => (
          <SchoolListItem
            key={topic.id}
            lite
            data={topic}
            active={isChosen(chosen, topic)}
            onActive={() => onChange([topic, ...chosen])}
            onInActive={() => onChange(toggle(chosen, topic))}
          />
        ))}
      </Box>
    </Box>
  );
}

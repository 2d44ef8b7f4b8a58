import { useState } from "react";
import { ScrollView } from "react-native";
import { SchoolListItem } from "../../../components/list/SchoolListItem";
import { FilterButton } from "../../../components/look/FilterButton";
import { Loaded } from "../../../components/page/Loaded";
import { RNBottomModal } from "../../../components/window/BottomModal";
import { useList } from "../../../core/queries";
import { topicList } from "../requests";

interface TopicFilterProps {
  /** The id of the chosen topic. Undefined means all topics. */
  chosen?: number;
  onChoose: (topic?: number) => void;
}

/**
 * A button that opens a list of topics, from which the user chooses one. The list closes then, but stays open if the
 * user taps the chosen topic, which removes the choice.
 */
export function TopicFilter({ chosen, onChoose }: TopicFilterProps) {
  const [open, setOpen] = useState(false);
  const topics = useList({ ...topicList(), showError: false });
  return (
    <>
      <FilterButton
        label={chosen ? "Filter topik, aktif" : "Filter topik"}
        active={!!chosen}
        onPress={() => setOpen(true)}
      />
      <RNBottomModal isVisible={open} onDismiss={() => setOpen(false)} title="Pilih Filter" height="50%">
        <Loaded read={topics}>
          {(rows) => (
            <ScrollView>
              {rows.map((topic) => (
                <SchoolListItem
                  key={topic.id}
                  data={topic}
                  active={topic.id === chosen}
                  onActive={() => {
                    setOpen(false);
                    onChoose(topic.id);
                  }}
                  onInActive={() => onChoose()}
                />
              ))}
            </ScrollView>
          )}
        </Loaded>
      </RNBottomModal>
    </>
  );
}

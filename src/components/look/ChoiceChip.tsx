import { useEffect, useRef } from "react";
import Selecter from "../form/Selecter";
import { Failed } from "../page/Failed";
import FilterChip from "./FilterChip";

export interface FilterProps<Id = number> {
  selected?: Id;
  /** Gets nothing when the filter is lifted. */
  setSelected: (id?: Id) => void;
  /** The only ids offered; all of them without any. */
  available?: Id[];
}

export interface ChoiceChipProps<Id> extends FilterProps<Id> {
  choices?: { id: Id; name: string }[];
  title: string;
  /** While nothing is chosen. */
  label: string;
  /** Whether there is anything to choose from yet; it tells the user if not. */
  isReady?: () => boolean;
  refreshing?: boolean;
  /** Of choices that didn't load. */
  onRetry?: () => void;
}

/** A filter of one choice. */
export function ChoiceChip<Id extends number | string>({ choices = [], available, ...props }: ChoiceChipProps<Id>) {
  const { title, label, selected, isReady, refreshing, onRetry } = props;
  // Services don't agree whether an id is a number.
  const ids = available?.map(String);
  const offered = ids?.length ? choices.filter(({ id }) => ids.includes(String(id))) : choices;
  const delayed = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Other filters may change during the delay.
  const latest = useRef(props);
  latest.current = props;
  useEffect(() => () => clearTimeout(delayed.current), []);

  const set = (id: Id | undefined, delay: number) => {
    clearTimeout(delayed.current);
    if (delay) delayed.current = setTimeout(() => latest.current.setSelected(id), delay);
    else props.setSelected(id);
  };
  return (
    <Selecter
      type="single"
      data={offered}
      selected={selected ? [selected] : []}
      // The sheet has gone before the list behind it changes.
      onSave={([id]) => set(id, 500)}
      modalTitle={title}
      refreshing={refreshing}
      empty={onRetry && <Failed onRetry={onRetry} />}
      customButton={(open) => {
        const show = () => isReady?.() !== false && open();
        return (
          <FilterChip
            label={offered.find(({ id }) => id === selected)?.name ?? label}
            isActive={!!selected}
            onPress={show}
            onDelete={selected ? () => set(undefined, 0) : show}
            deleteLabel={selected ? undefined : title}
          />
        );
      }}
    />
  );
}

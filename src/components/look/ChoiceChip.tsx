import { useEffect, useRef } from "react";
import Selecter from "../form/Selecter";
import type { Read } from "../page/Loaded";
import FilterChip from "./FilterChip";

export interface FilterProps<Id = number> {
  selected?: Id;
  /** Called with undefined when the user removes the filter. */
  setSelected: (id?: Id) => void;
  /** The ids of the choices that are offered. Without any, all choices are. */
  available?: Id[];
}

export interface ChoiceChipProps<Id> extends FilterProps<Id> {
  choices?: { id: Id; name: string }[];
  title: string;
  /** Shown while nothing is chosen. */
  label: string;
  /** Called before the choices open. If it gives false, they don't, and it has to tell the user why. */
  isReady?: () => boolean;
  /** What has loaded the choices, if a service sends them. */
  read?: Read;
}

/** A filter above a list, for which the user makes one choice. */
export function ChoiceChip<Id extends number | string>({ choices = [], available, ...props }: ChoiceChipProps<Id>) {
  const { title, label, selected, isReady, read } = props;
  // Some services send ids as numbers, others as texts.
  const ids = available?.map(String);
  const offered = ids?.length ? choices.filter(({ id }) => ids.includes(String(id))) : choices;
  const delayed = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The caller's props may change during the delay, such as by another filter.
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
      // Waits until the sheet has closed, and only then changes the list behind it.
      onSave={([id]) => set(id, 500)}
      modalTitle={title}
      read={read}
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

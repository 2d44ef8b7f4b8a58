import { useRef, useState } from "react";
import type { Problems } from "../kinds";

interface Rules<Values> {
  /** The values after a change. Other values may change with it. */
  after: (values: Values, change: Partial<Values>) => Values;
  problems: (values: Values) => Problems;
}

/**
 * The values of a form, and the messages about wrong ones. A message shows once the user has left its field or tried to
 * save.
 */
export function useValues<Values extends object>(start: Values, { after, problems }: Rules<Values>) {
  const [first, setFirst] = useState(start);
  const [values, setValues] = useState(first);
  const [leftFields, setLeftFields] = useState<string[]>([]);
  const inputs = useRef<Record<string, { focus: () => void } | null>>({}).current;
  const found = problems(values);
  const names = Object.keys(found).filter((name) => found[name]);
  return {
    values,
    change: (change: Partial<Values>) => setValues((before) => after(before, change)),
    leave: (name: string) => setLeftFields((before) => [...before, name]),
    messageOf: (name: string) => (leftFields.includes(name) ? found[name] : undefined),
    isChanged: values !== first,
    isValid: names.length === 0,
    /** Takes the input of a field, which `showMessages` may focus. */
    register: (name: string) => (input: { focus: () => void } | null) => {
      inputs[name] = input;
    },
    /** Shows all messages, and focuses the first field that has one. */
    showMessages: () => {
      setLeftFields(names);
      names
        .map((name) => inputs[name])
        .find(Boolean)
        ?.focus();
    },
    reset: (to: Values) => {
      setFirst(to);
      setValues(to);
      setLeftFields([]);
    },
  };
}

export type FormValues<Values extends object> = ReturnType<typeof useValues<Values>>;

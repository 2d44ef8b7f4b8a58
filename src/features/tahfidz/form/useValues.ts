import { useRef, useState } from "react";
import type { Problems } from "../kinds";

interface Rules<Values> {
  /** What a change brings with it. */
  after: (values: Values, change: Partial<Values>) => Values;
  problems: (values: Values) => Problems;
}

/** The values of a form whose rules follow from them. A message shows once its field was left, or a save was tried. */
export function useValues<Values extends object>(start: Values, { after, problems }: Rules<Values>) {
  const [first, setFirst] = useState(start);
  const [values, setValues] = useState(first);
  const [left, setLeft] = useState<string[]>([]);
  const inputs = useRef<Record<string, { focus: () => void } | null>>({}).current;
  const found = problems(values);
  const names = Object.keys(found).filter((name) => found[name]);
  return {
    values,
    change: (change: Partial<Values>) => setValues((before) => after(before, change)),
    leave: (name: string) => setLeft((before) => [...before, name]),
    messageOf: (name: string) => (left.includes(name) ? found[name] : undefined),
    isChanged: values !== first,
    isValid: names.length === 0,
    /** Takes a field's input, to lead the user back to it. */
    register: (name: string) => (input: { focus: () => void } | null) => {
      inputs[name] = input;
    },
    /** Shows every message, and the first field that has one. */
    judge: () => {
      setLeft(names);
      names
        .map((name) => inputs[name])
        .find(Boolean)
        ?.focus();
    },
    reset: (to: Values) => {
      setFirst(to);
      setValues(to);
      setLeft([]);
    },
  };
}

export type FormValues<Values extends object> = ReturnType<typeof useValues<Values>>;

import { useEffect, useRef, useState } from "react";

export interface TourOptions<Id extends string> {
  /** Whether the tour is to be shown. It starts anew each time this becomes true. */
  active: boolean;
  /** The ids of the elements that the tour explains, in its order. An element that isn't on the screen is left out. */
  steps: Id[];
  /** How long the tour waits before its first bubble, in milliseconds. */
  delay: number;
  /** How long it waits between two bubbles, in milliseconds. */
  gap?: number;
  onStart?: () => void;
  /** Called between two bubbles, if there is a `gap`, to scroll to the next element. */
  onMove?: (from: Id, to: Id) => void;
  onClose: () => void;
}

/** The step that comes `places` steps after `id`. Undefined beyond the ends, or if `id` is no longer a step. */
function stepFrom<Id>(steps: Id[], id: Id | undefined, places: number): Id | undefined {
  const index = id === undefined ? -1 : steps.indexOf(id);
  return index < 0 ? undefined : steps[index + places];
}

/** A guided tour: one bubble after the other, until the user closes it. `step` gives an element's bubble its props. */
export function useTour<Id extends string>(options: TourOptions<Id>) {
  const { active, steps, delay, gap = 0 } = options;
  const [open, setOpen] = useState<Id>();
  const latest = useRef(options);
  latest.current = options;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const empty = steps.length === 0;

  useEffect(() => {
    if (!active || empty) return;
    latest.current.onStart?.();
    timer.current = setTimeout(() => setOpen(latest.current.steps[0]), delay);
    return () => {
      clearTimeout(timer.current);
      setOpen(undefined);
    };
  }, [active, empty, delay]);

  const move = (places: number) => () => {
    const to = stepFrom(steps, open, places);
    if (!open || !to) return;
    if (!gap) return setOpen(to);
    setOpen(undefined);
    options.onMove?.(open, to);
    timer.current = setTimeout(() => setOpen(to), gap);
  };
  const next = move(1);
  const back = move(-1);
  const close = () => {
    setOpen(undefined);
    options.onClose();
  };

  return {
    step: (id: Id) => ({
      show: open === id,
      currentstep: steps.indexOf(id) + 1,
      maxstep: steps.length,
      next,
      back,
      close,
    }),
  };
}

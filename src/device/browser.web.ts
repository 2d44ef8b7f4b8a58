export const openedBy: string | undefined = location.pathname + location.search;

/** So many quick presses are heard before the browser has found its way forward again. */
const STEPS = 5;
const PAUSE = 300;

const stepNow = (): number => history.state?.step ?? 0;

/**
 * Gives the browser's back to the application, as a phone does with its button: the browser's own history would bring
 * back what has been left for good, such as a form that was paid. `back` gives false when only the site can be left.
 */
export function onBackButton(back: () => boolean): void {
  let step = stepNow();
  let rest: ReturnType<typeof setTimeout>;
  // Browsers pass over steps that were made before anybody touched the page.
  const prepare = () => {
    clearTimeout(rest);
    for (step = stepNow(); step < STEPS; ) history.pushState({ step: ++step }, "");
  };
  /** Leaves nothing to go forward to. */
  const climb = () => {
    const missing = STEPS - step;
    step = STEPS;
    history.go(missing);
  };
  addEventListener("click", prepare, true);
  addEventListener("popstate", () => {
    const before = step;
    step = stepNow();
    if (step >= before) return;
    clearTimeout(rest);
    if (!back()) history.back();
    else rest = setTimeout(climb, step && PAUSE);
  });
}

/** How many presses are heard in a row without a move through the browser's history, which takes its time. */
const STEPS = 5;

const stepNow = (): number => history.state?.step ?? 0;

/**
 * Gives the browser's back to the application, as a phone does with its button: the browser's own history would bring
 * back what has been left for good, such as a form that was paid. `back` gives false when only the site can be left.
 */
export function onBackButton(back: () => boolean): void {
  let step = 0;
  // Browsers pass over steps that were made before anybody touched the page.
  const prepare = () => {
    for (step = stepNow(); step < STEPS; ) history.pushState({ step: ++step }, "");
  };
  addEventListener("click", prepare, true);
  addEventListener("popstate", () => {
    const before = step;
    step = stepNow();
    // Forwards there is nothing. Below the first step lie those of before a reload.
    if (before > 0 && step >= before) return;
    if (!back()) history.back();
    else if (step === 0) {
      step = STEPS;
      history.go(STEPS);
    }
  });
}

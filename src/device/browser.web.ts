export const openedBy: string | undefined = location.pathname + location.search;

/** One would do, but for presses in quick succession. */
const STEPS = 5;

/**
 * Gives the browser's back to the application, as a phone does with its button: the browser's own history would bring
 * back what has been left for good, such as a form that was paid. `back` gives false when only the site can be left.
 */
export function onBackButton(back: () => boolean): void {
  const prepare = () => {
    for (let step = history.state?.step ?? 0; step < STEPS; ) history.pushState({ step: ++step }, "");
  };
  // Browsers pass over steps that were made before anybody touched the page.
  addEventListener("click", prepare, true);
  addEventListener("popstate", () => (back() ? prepare() : history.back()));
  // Somebody else may have signed in since the browser put this page away, with all that it shows.
  addEventListener("pageshow", ({ persisted }) => persisted && location.reload());
}

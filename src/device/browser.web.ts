export const openedBy: string | undefined = location.pathname + location.search;

/** More than anybody presses in haste; browsers remember 50. */
const STEPS = 40;

const stepNow = (): number => history.state?.step ?? 0;

/**
 * Gives the browser's back to the application, as a phone does with its button: the browser's own history would bring
 * back what has been left for good, such as a form that was paid. `back` gives false when only the site can be left.
 */
export function onBackButton(back: () => boolean): void {
  let last = stepNow();
  // On a touch alone: browsers pass over steps that a page makes by itself.
  const prepare = () => {
    // A reload opens the home screen, not once more the link that somebody came by.
    for (let step = stepNow(); step < STEPS; ) history.pushState({ step: ++step }, "", "/");
    // A browser makes none after many in a short time.
    last = stepNow();
  };
  addEventListener("click", prepare, true);
  // Used steps stay used until the next touch: a press that met the way back to them would stop a payment's request.
  addEventListener("popstate", () => {
    const isForward = stepNow() >= last;
    last = stepNow();
    if (!isForward && !back()) history.go(-last || -1);
  });
  // Somebody else may have signed in since the browser put this page away, with all that it shows.
  addEventListener("pageshow", ({ persisted }) => persisted && location.reload());
}

export const openedBy: string | undefined = location.pathname + location.search;

/** How many steps the browser's history gets: more than a user goes back in a hurry. Browsers remember 50. */
const STEPS = 40;

const stepNow = (): number => history.state?.step ?? 0;

/**
 * Lets the application handle the browser's back button, as on a phone. The browser's own history would bring back
 * screens that the user has left for good, such as the form of a finished payment. `back` gives false if the user can
 * only leave the site.
 */
export function onBackButton(back: () => boolean): void {
  let last = stepNow();
  // Called at each tap, since browsers skip steps that a page has added without one.
  const prepare = () => {
    // The address is "/", so that a reload opens the home screen, and not again the link with which the user came.
    for (let step = stepNow(); step < STEPS; ) history.pushState({ step: ++step }, "", "/");
    // Not `STEPS`: a browser refuses new steps if there were many in a short time.
    last = stepNow();
  };
  addEventListener("click", prepare, true);
  // Steps that the user has gone back are only replaced at the next tap. If the page went forward by itself, it could
  // stop the request of a payment that the user starts at this moment.
  addEventListener("popstate", () => {
    const isForward = stepNow() >= last;
    last = stepNow();
    if (!isForward && !back()) history.go(-last || -1);
  });
  // If the browser shows a page that it has kept, the page loads anew: somebody else may have signed in meanwhile.
  addEventListener("pageshow", ({ persisted }) => persisted && location.reload());
}

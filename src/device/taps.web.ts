// A browser gives a tap to what lies under the finger when it leaves. Where the page has moved meanwhile, as under a sheet
// that comes up, it goes to what was touched, as on a phone.
let touched: HTMLElement | undefined;
let place = "";

const placeOf = (element: HTMLElement) => {
  const { x, y } = element.getBoundingClientRect();
  return `${x} ${y}`;
};

addEventListener(
  "pointerdown",
  ({ target }) => {
    touched = target as HTMLElement;
    place = placeOf(touched);
  },
  true,
);

addEventListener(
  "click",
  (click) => {
    // A keyboard's click has no count.
    if (!click.detail || !touched?.isConnected || placeOf(touched) === place) return;
    click.preventDefault();
    click.stopPropagation();
    touched.focus();
    touched.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
  },
  true,
);

/** What keys press. The library leaves that to the browser, which presses only elements of its own. */
const presses: Record<string, string> = {
  Enter: "[role=link]:not(a)",
  " ": "[role=radio], [role=checkbox], [role=switch], [role=tab]",
};

addEventListener(
  "keydown",
  (press) => {
    const focused = press.target as HTMLElement;
    const pressed = presses[press.key];
    if (!pressed || !focused.matches(pressed)) return;
    // What opens may take the focus, and would get the rest of this key.
    press.preventDefault();
    if (!press.repeat) focused.click();
  },
  true,
);

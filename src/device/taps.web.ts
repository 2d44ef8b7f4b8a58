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

import type { Phone } from "./phone";

/** Opens a menu, waits until it has its place, and taps a choice. */
export async function picks(phone: Phone, menu: string, choice: string) {
  await phone.tap(menu);
  await phone.page.waitForFunction(() =>
    document.querySelector("[role=menu]")?.checkVisibility({ opacityProperty: true }),
  );
  await phone.page.getByRole("menuitem", { name: choice }).tap();
}

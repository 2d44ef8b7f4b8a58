import { act, fireEvent, renderHook, screen } from "@testing-library/react-native";
import { type ScrollView, Text, type View } from "react-native";
import { ToolTipContent } from "../../src/components/window/ToolTipContent";
import { useAnchor } from "../../src/components/window/useAnchor";
import { useSections } from "../../src/components/window/useSections";
import { wait } from "../../src/helpers/dates";
import { renderScreen } from "../render";

test.each<[step: number, buttons: Record<string, string>]>([
  [1, { Tutup: "close", Berikutnya: "next" }],
  [2, { Tutup: "close", Kembali: "back", Berikutnya: "next" }],
  [3, { Tutup: "close", Kembali: "back", Selesai: "close" }],
])("the buttons of step %i of 3", (currentstep, buttons) => {
  const ran: string[] = [];
  const run = (name: string) => () => void ran.push(name);
  const actions = { next: run("next"), back: run("back"), close: run("close") };
  const texts = { title: "Beranda", description: "Semua layanan", textposition: "top" } as const;
  renderScreen(
    <ToolTipContent show {...texts} {...{ currentstep, maxstep: 3 }} {...actions}>
      <Text>Tab</Text>
    </ToolTipContent>,
  );
  screen.getByText(`${currentstep} / 3`);
  expect(screen.getAllByRole("button")).toHaveLength(Object.keys(buttons).length);
  for (const [name, effect] of Object.entries(buttons)) {
    fireEvent.press(screen.getByRole("button", { name }));
    expect(ran.pop()).toBe(effect);
  }
  fireEvent(screen.getByTestId("backdrop"), "responderRelease");
  expect(ran).toEqual([]);
});

test.each([
  { what: "a bubble follows its element", follows: true, y: 300 },
  { what: "a menu stays where it has opened", follows: false, y: 100 },
])("when the page grows above, $what", async ({ follows, y }) => {
  const element = { top: 100, measureInWindow: (tell: (...place: number[]) => void) => tell(0, element.top, 50, 20) };
  const anchor = { current: element as unknown as View };
  const { result } = renderHook(() => useAnchor(anchor, true, follows));
  await act(() => wait(200));
  expect(result.current?.y).toBe(100);
  element.top = 300;
  await act(() => wait(200));
  expect(result.current?.y).toBe(y);
});

test.each([
  { where: "a browser", target: { offsetTop: 300 }, y: 250 },
  { where: "a phone", target: 5, y: 50 },
])("a tour scrolls to where a section is now, in $where", ({ target, y }) => {
  const { scroll, measure, scrollTo } = renderHook(useSections).result.current;
  const view = { scrollTo: jest.fn() };
  scroll.current = view as unknown as ScrollView;
  measure("wallet", { layout: { y: 100 }, target });
  scrollTo("wallet", 50);
  expect(view.scrollTo).toHaveBeenCalledWith({ y, animated: true });
});

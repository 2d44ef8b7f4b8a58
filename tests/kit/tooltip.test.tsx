import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ToolTipContent } from "../../src/components/window/ToolTipContent";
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

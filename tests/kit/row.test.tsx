import { fireEvent, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { Row } from "../../src/components/look/Row";
import { Tap } from "../../src/components/look/Tap";
import { Text } from "../../src/core/theme";
import { renderScreen } from "../render";

test("a screen reader finds a row and the button on it separately", () => {
  const [open, remove] = [jest.fn(), jest.fn()];
  const button = (
    <Tap label="Hapus" onPress={remove}>
      <Text>x</Text>
    </Tap>
  );
  renderScreen(<Row withButtons title="Siti" left={<Text>foto</Text>} right={button} onPress={open} />);
  const [name, deletion, ...others] = screen.getAllByRole("button");
  expect(others).toEqual([]);
  expect(name).toHaveTextContent("Siti");
  fireEvent.press(name as NonNullable<typeof name>);
  fireEvent.press(screen.getByText("foto"));
  expect(open).toHaveBeenCalledTimes(2);
  fireEvent.press(deletion as NonNullable<typeof deletion>);
  expect(remove).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledTimes(2);
});

test("a bold text names the bold typeface, which Android needs", () => {
  renderScreen(
    <Text variant="caption" fontWeight="bold">
      Siti
    </Text>,
  );
  const { fontFamily, fontWeight } = StyleSheet.flatten(screen.getByText("Siti").props.style);
  expect([fontFamily, fontWeight]).toEqual(["Asap-Bold", undefined]);
});

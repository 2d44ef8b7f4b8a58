import { fireEvent, screen } from "@testing-library/react-native";
import { AmountField } from "../../src/features/ziswaf/AmountField";
import { renderScreen } from "../render";

test.each([
  ["", [0]],
  ["0012", [12]],
  ["1.234.5678", [12_345_678]],
  ["2,5", [2]],
  ["banyak", [0]],
  ["123456789", [123_456_789]],
  ["1234567890", []],
])("%p in a field of nine digits is told as %p", (text, told) => {
  const onChange = jest.fn();
  renderScreen(<AmountField accessibilityLabel="Jumlah Slot" limit={10} value={7} onChange={onChange} />);
  fireEvent.changeText(screen.getByLabelText("Jumlah Slot"), text);
  expect(onChange.mock.calls.flat()).toEqual(told);
});

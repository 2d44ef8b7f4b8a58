import { fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { LineField } from "../../src/components/form/LineField";
import { renderScreen } from "../render";

const kinds = [
  { value: "a", label: "Pascabayar" },
  { value: "b", label: "Prabayar" },
];

function Form() {
  const [amount, setAmount] = useState("");
  const [kind, setKind] = useState("c");
  return (
    <>
      <LineField label="Nominal" dotted number value={amount} setValue={setAmount} />
      <LineField label="PIN" secure max={6} value="" />
      <LineField label="Jenis" options={kinds} value={kind} setValue={setKind} />
    </>
  );
}

test("an amount shows its dots and hands over its digits", () => {
  renderScreen(<Form />);
  const field = () => screen.getByLabelText("Nominal");
  expect(field().props.value).toBe("0");
  fireEvent.changeText(field(), "05");
  expect(field().props.value).toBe("5");
  fireEvent.changeText(field(), "1.500.0000");
  expect(field().props.value).toBe("15.000.000");
});

test("a secret is shown and hidden by its eye", () => {
  renderScreen(<Form />);
  const look = () => {
    const { secureTextEntry, keyboardType } = screen.getByLabelText("PIN").props;
    return [secureTextEntry, keyboardType];
  };
  expect(look()).toEqual([true, "default"]);
  fireEvent.press(screen.getByLabelText("Tampilkan"));
  expect(look()).toEqual([false, "visible-password"]);
});

test("one of the choices is taken", () => {
  renderScreen(<Form />);
  expect(screen.queryByRole("radio", { checked: true })).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText("Prabayar"));
  expect(screen.getByRole("radio", { checked: true })).toHaveTextContent(/Prabayar/);
});

test("a field opens something when it is pressed, or with a search when it is typed into", () => {
  const [open, search] = [jest.fn(), jest.fn()];
  renderScreen(
    <>
      <LineField label="Tujuan" onPress={open} />
      <LineField label="Nomor" onPress={search} search />
    </>,
  );
  fireEvent.press(screen.getByLabelText("Tujuan"));
  fireEvent(screen.getByLabelText("Nomor"), "focus");
  expect([open, search].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

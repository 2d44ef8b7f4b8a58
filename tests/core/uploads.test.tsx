import { act, screen } from "@testing-library/react-native";
import { useState } from "react";
import { MainButton } from "../../src/components/look/MainButton";
import { stackOf } from "../../src/components/page/routes";
import { goBack, push } from "../../src/core/navigation";
import { useUpload } from "../../src/core/uploads";
import { renderScreen } from "../render";

let setBusy: (busy: boolean) => void;
function Photo() {
  [, setBusy] = useUpload();
  return null;
}

let setShown: (shown: boolean) => void;
function Form() {
  const [shown, show] = useState(true);
  setShown = show;
  return (
    <>
      {shown && <Photo />}
      <MainButton label="Simpan" />
    </>
  );
}

test("a form's button waits for a photo until that is there or its field has closed, and no other screen does", async () => {
  const Stack = stackOf({ webview: { screen: Form }, success: { screen: () => <MainButton label="Lanjut" /> } });
  renderScreen(<Stack />);
  const save = await screen.findByRole("button", { name: "Simpan" });
  for (const end of [() => setBusy(false), () => setShown(false)]) {
    act(() => setBusy(true));
    expect(save).toBeDisabled();
    act(end);
    expect(save).toBeEnabled();
  }
  act(() => setShown(true));
  act(() => setBusy(true));
  act(() => push("success", undefined));
  expect(await screen.findByRole("button", { name: "Lanjut" })).toBeEnabled();
  act(goBack);
  expect(save).toBeDisabled();
});

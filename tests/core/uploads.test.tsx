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

let show: (parts: { photo?: boolean; sheet?: boolean }) => void;
function Page() {
  const [{ photo, sheet }, setParts] = useState<Parameters<typeof show>[0]>({ photo: true });
  show = setParts;
  return (
    <>
      {photo && <Photo />}
      <MainButton label="Simpan" />
      {sheet && <MainButton label="Hapus" />}
    </>
  );
}

test("a form's button waits for its photo, also if the field is hidden, and no other form's button does", async () => {
  const Stack = stackOf({ webview: { screen: Page }, success: { screen: () => <MainButton label="Lanjut" /> } });
  renderScreen(<Stack />);
  const save = await screen.findByRole("button", { name: "Simpan" });
  act(() => setBusy(true));
  expect(save).toBeDisabled();
  act(() => show({ sheet: true }));
  expect(save).toBeDisabled();
  expect(screen.getByRole("button", { name: "Hapus" })).toBeEnabled();
  act(() => push("success", undefined));
  expect(await screen.findByRole("button", { name: "Lanjut" })).toBeEnabled();
  act(goBack);
  act(() => setBusy(false));
  expect(save).toBeEnabled();
});

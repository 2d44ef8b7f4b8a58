import { act, screen } from "@testing-library/react-native";
import { useState } from "react";
import { MainButton } from "../../src/components/look/MainButton";
import { stackOf } from "../../src/components/page/routes";
import { goBack, push } from "../../src/core/navigation";
import { useUpload } from "../../src/core/uploads";
import { renderScreen } from "../render";

const Photo = ({ busy }: { busy: boolean }) => {
  useUpload(busy);
  return null;
};

/** What the form below shows: a photo that is there, one that is on its way, or none. */
let show: (photo?: "stored" | "busy") => void;

function Form() {
  const [photo, setPhoto] = useState<"stored" | "busy">();
  show = setPhoto;
  return (
    <>
      {photo && <Photo busy={photo === "busy"} />}
      <MainButton label="Simpan" />
    </>
  );
}

test("a form's button waits for a photo until that is there or its field has closed, and no other screen does", async () => {
  const Stack = stackOf({ webview: { screen: Form }, success: { screen: () => <MainButton label="Lanjut" /> } });
  renderScreen(<Stack />);
  const save = await screen.findByRole("button", { name: "Simpan" });
  for (const next of ["stored", undefined] as const) {
    act(() => show("busy"));
    expect(save).toBeDisabled();
    act(() => show(next));
    expect(save).toBeEnabled();
  }
  act(() => show("busy"));
  act(() => push("success", undefined));
  expect(await screen.findByRole("button", { name: "Lanjut" })).toBeEnabled();
  act(goBack);
  expect(save).toBeDisabled();
});

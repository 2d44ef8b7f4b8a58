import { act, screen, waitFor } from "@testing-library/react-native";
import { MainButton } from "../../src/components/look/MainButton";
import { stackOf } from "../../src/components/page/routes";
import { goBack, push } from "../../src/core/navigation";
import { whileUploading } from "../../src/core/uploads";
import { renderScreen } from "../render";

const button = (name: string) => screen.findByRole("button", { name });

test("the button of a form waits for its file, also for one that fails, and no other screen's button does", async () => {
  const Stack = stackOf({
    webview: { screen: () => <MainButton label="Simpan" /> },
    success: { screen: () => <MainButton label="Lanjut" /> },
  });
  renderScreen(<Stack />);
  expect(await button("Simpan")).toBeEnabled();
  let fail = () => {};
  const upload = whileUploading(() => new Promise((_, reject) => (fail = reject)));
  await waitFor(async () => expect(await button("Simpan")).toBeDisabled());
  act(() => push("success", undefined));
  expect(await button("Lanjut")).toBeEnabled();
  act(goBack);
  expect(await button("Simpan")).toBeDisabled();
  fail();
  await expect(upload).rejects.toBeUndefined();
  await waitFor(async () => expect(await button("Simpan")).toBeEnabled());
});

import { act } from "@testing-library/react-native";
import { backend } from "../backend/app";

/** Holds back the replies to some requests until the returned function is called. The services have done their work. */
export function holdBack(isHeld: (method: string, address: string) => boolean) {
  const waiting: (() => void)[] = [];
  let open = false;
  jest.spyOn(global, "fetch").mockImplementation(async (address, init) => {
    const reply = await backend.fetch(new Request(String(address), init));
    if (!open && isHeld(init?.method ?? "GET", String(address))) await new Promise<void>((go) => waiting.push(go));
    return reply;
  });
  return () =>
    act(async () => {
      open = true;
      for (const go of waiting) go();
    });
}

import { act } from "@testing-library/react-native";
import { backend } from "../backend/app";

/** The services do what these requests ask for, but the replies wait until the returned function is called. */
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

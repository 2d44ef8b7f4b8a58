import { backend, resetBackend } from "../../backend/app";
import { uploadFile } from "../../src/core/appServices";
import { persistor } from "../../src/core/store";

afterEach(resetBackend);

test("an upload sends the folder, then the file, and gives the file's address or nothing", async () => {
  await persistor.ready;
  const fetch = jest.spyOn(global, "fetch");
  const file = { uri: "file:///photo.jpg", type: "image/jpeg", name: "file" };
  const upload = () => uploadFile({ file, location: "lumora/photos/evidence" });
  expect(await upload()).toMatch("/lumora/photos/evidence/");
  const form = fetch.mock.lastCall?.[1]?.body as unknown as Map<string, unknown>;
  expect([...form.keys()]).toEqual(["location", "file"]);

  backend.next("POST", "/upload", "break");
  expect(await upload()).toBeUndefined();
});

import { Linking } from "react-native";
import { contactsOf, greetingOf, openContact } from "../../src/core/contact";
import { toasts } from "../../src/core/messages";
import type { Branch } from "../../src/settings/app";

jest.mock("../../src/device/info", () => ({
  loadDevice: async () => {},
  device: { platform: "android", applicationId: "id.built.in", version: "4.0.0" },
}));

const partner = { app_name: "Mitra", name: "PP. Mitra", app_id: "id.partner", admin_phone: "6281" } as Branch;
const user = { id: 7, name: "Siti", phone: "62812", eva: "101" };
const signedOut = { pesantren: partner, user: undefined, userProfessions: [], customerServices: [] };
const ending = "\n\nMenggunakan aplikasi Dunavi (android) versi 4.0.0\n\n ";

test.each([
  ["nobody is signed in", signedOut, undefined, "Assalamualaikum Admin Mitra. "],
  ["there is a topic", signedOut, "Saya mau bertanya", "Assalamualaikum Admin Mitra. Saya mau bertanya"],
  ["no partner is chosen", { ...signedOut, pesantren: undefined }, undefined, "Assalamualaikum Admin Dunavi. "],
  [
    "the user has professions",
    { ...signedOut, user, userProfessions: ["Guru", "Tutor"] },
    undefined,
    `Assalamualaikum Admin Mitra.\n\nSaya Siti sebagai Guru , Tutor dari PP. Mitra dengan Nomor Rekening 101.${ending}`,
  ],
  [
    "the user has neither profession nor account",
    { ...signedOut, user: { ...user, eva: undefined } },
    "Topik",
    `Assalamualaikum Admin Mitra.\n\nSaya Siti dari PP. Mitra.${ending}Topik`,
  ],
])("the greeting when %s", (_, session, topic, greeting) => expect(greetingOf(session, topic)).toBe(greeting));

test("the service's contacts come first, then a partner's phone, then the build's own", () => {
  const listed = [{ type: "web", destination: "https://a.example" }, { type: "tiktok" }];
  expect(contactsOf({ ...signedOut, customerServices: listed })).toEqual([listed[0]]);
  expect(contactsOf(signedOut)).toEqual([{ type: "whatsapp", destination: "6281" }]);
  const own = contactsOf({ ...signedOut, pesantren: { ...partner, app_id: "id.built.in" } });
  expect(own.map(({ type }) => type)).toEqual(["whatsapp", "gmail", "instagram", "youtube", "web"]);
});

test("a greeting can't change the link that carries it", async () => {
  const told: string[] = [];
  toasts.register({ show: ({ text }) => told.push(text), hide: () => {} });
  const open = jest.spyOn(Linking, "openURL").mockRejectedValue(new Error("no application"));
  openContact({ type: "whatsapp", destination: "6281" }, "A & B\n#1");
  openContact({ type: "gmail", destination: "cs@lumora.example" }, "A & B\n#1");
  openContact({ type: "web", destination: "https://lumora.example" }, "A & B\n#1");
  expect(open.mock.calls.flat()).toEqual([
    "whatsapp://send?text=A%20%26%20B%0A%231&phone=6281",
    "mailto:cs@lumora.example?subject=A%20%26%20B%0A%231",
    "https://lumora.example",
  ]);
  await Promise.resolve();
  await Promise.resolve();
  expect(told).toEqual(["Harap install Whatsapp."]);
});

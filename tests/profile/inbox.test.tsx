import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { backend } from "../../backend/app";
import { notices } from "../../backend/data/institution";
import { store } from "../../src/core/store";
import { wait } from "../../src/helpers/dates";
import { showProfile } from "./showTabs";

/** A user with two unread notices. */
const rizky = "0812 0000 0204";
const unread = () => store.getState().main.unread_notifications;
const button = () => screen.findByRole("button", { name: "Baca Semua" });

async function openInbox(count = 2) {
  await showProfile(rizky);
  fireEvent.press(screen.getByText("Pemberitahuan"));
  await screen.findByText("Libur semester");
  await waitFor(() => expect(unread()).toBe(count));
}

test("a tapped notice is shown and read; the others are read all at once, unless the service refuses", async () => {
  await openInbox();
  fireEvent.press(screen.getByText("Selamat datang"));
  fireEvent.press(await screen.findByRole("button", { name: "Selesai" }));
  await act(() => wait(300));
  expect(unread()).toBe(1);

  backend.next("POST", "notification/read", "refuse", "Layanan sibuk.");
  fireEvent.press(await button());
  await screen.findByText("Layanan sibuk.");
  expect(await button()).toBeEnabled();
  expect(unread()).toBe(1);

  fireEvent.press(await button());
  await waitFor(() => expect(unread()).toBe(0));
  expect(await button()).toBeDisabled();
});

test("a notice without a summary opens with its text", async () => {
  const brief = { id: 99, title: "Pengumuman", content: "", body: "Isi lengkapnya.", click_action: "", created_on: "" };
  notices.push(brief);
  await openInbox(3);
  notices.pop();
  expect(screen.queryByText(brief.body)).toBeNull();
  fireEvent.press(screen.getByText(brief.title));
  await screen.findByText(brief.body);
});

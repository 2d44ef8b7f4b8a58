import { fireEvent, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { clearUser, setUser } from "../../src/core/slices/main";
import { store } from "../../src/core/store";
import { AlumniCard } from "../../src/features/alumni/AlumniCard";
import { DonationCard } from "../../src/features/ziswaf/DonationCard";
import { DonationItem } from "../../src/features/ziswaf/DonationItem";
import { soonInJakarta } from "../inZone";
import { renderScreen } from "../render";

afterEach(() => void store.dispatch(clearUser()));

const days = (count: number) => new Date(Date.now() + count * 86_400_000).toISOString();
const campaign = { id: 1, name: "Serambi masjid" };

it.each([
  ["a quarter", { balance: 500_000, balance_target: 2_000_000 }, "25.00 %", "25.00%"],
  ["nearly everything", { balance: 99_996, balance_target: 100_000 }, "100.00 %", "100%"],
  ["more than everything", { balance: "3000.5", balance_target: "2000" }, "100%", "100%"],
  ["no target", { balance: 500, balance_target: 0 }, "-", undefined],
])("tells the collected share: %s", (_, amounts, onItem, onCard) => {
  renderScreen(<DonationItem item={{ ...campaign, ...amounts, active_until: days(3.5) }} onPress={() => {}} />);
  screen.getByText(onItem);
  screen.getByText("3 Hari");
  screen.unmount();
  renderScreen(<DonationCard item={{ ...campaign, ...amounts }} />);
  if (onCard) screen.getByText(onCard);
  else for (const text of ["Persentase", /^Target/]) expect(screen.queryByText(text)).not.toBeOnTheScreen();
});

it.each([
  [0.5, "Donasi ini tidak memiliki batas waktu"],
  [1.5, "Donasi ini akan berakhir dalam 1 hari"],
  [-2.5, "Donasi ini akan berakhir dalam -2 hari"],
])("counts whole days until the end: %p", (left, text) => {
  renderScreen(<DonationCard item={{ ...campaign, active_until: days(left) }} />);
  screen.getByText(text);
});

it("counts the days until the end by Jakarta's clocks, also in Jayapura", () => {
  renderScreen(<DonationCard item={{ ...campaign, active_until: soonInJakarta(25) }} />);
  screen.getByText("Donasi ini akan berakhir dalam 1 hari");
});

const alumnus = { id: 7, user_id: 3, user_name: "Laila", school_name: "MTs Vanora", year_end: 2018 };
const nothing = () => {};

it.each([
  [{ facebook: "laila" }, "laila", "https://www.facebook.com/laila"],
  [{ twitter: "@laila" }, "@laila", "https://twitter.com/laila"],
  [{ instagram: "https://www.instagram.com/laila" }, "laila", "https://www.instagram.com/laila"],
  [{ instagram: ".evil.example" }, ".evil.example", "https://www.instagram.com/.evil.example"],
])("opens a profile of the network itself: %p", (handles, label, address) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  renderScreen(<AlumniCard data={{ ...alumnus, ...handles }} active={7} onPress={nothing} gotoDet={nothing} />);
  fireEvent.press(screen.getByRole("link", { name: label }));
  expect(openURL).toHaveBeenCalledWith(address);
});

it("offers contact with everybody but oneself, and says when there are no links", () => {
  const card = <AlumniCard data={{ ...alumnus, facebook: "" }} active={7} onPress={nothing} gotoDet={nothing} />;
  renderScreen(card);
  screen.getByText("Laila tidak menambahkan akun sosial media");
  screen.getByRole("button", { name: "Tambah Laila" });
  screen.unmount();
  store.dispatch(setUser({ id: 3, name: "Laila", phone: "1" }));
  renderScreen(card);
  expect(screen.queryByRole("button", { name: "Tambah Laila" })).not.toBeOnTheScreen();
});

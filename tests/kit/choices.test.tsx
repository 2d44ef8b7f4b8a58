import { act, fireEvent, screen, waitForElementToBeRemoved } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { resetBackend } from "../../backend/app";
import Selecter from "../../src/components/form/Selecter";
import SelecterV2 from "../../src/components/form/SelecterV2";
import { PagedList } from "../../src/components/list/PagedList";
import { queryClient } from "../../src/core/queries";
import { setDev, setProd } from "../../src/core/slices/api";
import { persistor, store } from "../../src/core/store";
import SelectPesantren from "../../src/features/account/SelectPesantren";
import { demoAccount } from "../../src/settings/environment";
import { renderScreen } from "../render";

beforeAll(() => persistor.ready);
afterEach(() => {
  jest.restoreAllMocks();
  resetBackend();
  queryClient.clear();
});

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const closed = (text: string) => waitForElementToBeRemoved(() => screen.queryByText(text));

const rooms = ["Melati", "Mawar", "Anggrek"].map((name, index) => ({ id: index + 1, name }));
const saved = jest.fn();
beforeEach(() => saved.mockClear());

function Rooms({ type, first }: { type?: "single"; first: (number | string)[] }) {
  const [selected, setSelected] = useState(first);
  return (
    <Selecter
      data={rooms}
      selected={selected}
      onSave={(ids) => {
        saved(ids);
        setSelected(ids);
      }}
      type={type}
      buttonTitle="Pilih Kamar"
      modalTitle="Kamar"
    />
  );
}

describe("a choice of several", () => {
  it("keeps the chosen items that a search hides", async () => {
    renderScreen(<Rooms first={["1"]} />);
    await press("Pilih Kamar");
    await press("Anggrek");
    fireEvent.changeText(screen.getByPlaceholderText("cari .."), "MAW");
    expect(screen.queryByText("Melati")).toBeNull();
    expect(screen.queryByText("Pilih Semua")).toBeNull();
    await press("Mawar");
    expect(saved).not.toHaveBeenCalled();
    await press("Simpan");
    expect(saved.mock.calls).toEqual([[["1", 3, 2]]]);
  });

  it("is dropped when the sheet closes without it", async () => {
    renderScreen(<Rooms first={[2]} />);
    await press("Pilih Kamar");
    await press("Pilih Semua");
    expect(screen.getAllByRole("checkbox", { checked: true })).toHaveLength(4);
    fireEvent.press(screen.getByLabelText("Tutup"));
    await closed("Kamar");
    await press("Pilih Kamar");
    await screen.findByText("Simpan");
    expect(screen.getAllByRole("checkbox", { checked: true })).toHaveLength(1);
    expect(saved).not.toHaveBeenCalled();
  });
});

test("a single choice is saved once, however often it is tapped, and taken back by the next tap", async () => {
  renderScreen(<Rooms type="single" first={[]} />);
  await press("Pilih Kamar");
  const row = await screen.findByText("Mawar");
  fireEvent.press(row);
  fireEvent.press(row);
  expect(saved.mock.calls).toEqual([[[2]]]);
  await closed("Kamar");
  await press("Pilih Kamar");
  await press("Mawar");
  expect(saved.mock.calls).toEqual([[[2]], [[]]]);
});

test("a caller's own button gets the chosen items, not their ids", () => {
  const opener = (_: () => void, pending: unknown[]) => <Text>{`${pending.length} terpilih`}</Text>;
  const props = { data: rooms, onSave: saved, customButton: opener };
  renderScreen(<Selecter {...props} selected={[1]} />);
  screen.getByText("0 terpilih");
  renderScreen(<SelecterV2 {...props} selected={rooms.slice(0, 2)} />);
  screen.getByText("2 terpilih");
});

describe("the choice of an institution", () => {
  const [setHP, setPassword, setCode] = [jest.fn(), jest.fn(), jest.fn()];
  const mode = () => store.getState().api.mode;
  const chosen = () => store.getState().main.pesantren;
  afterEach(() => act(() => void store.dispatch(setProd())));

  it("leaves the services as it found them when nothing is chosen", async () => {
    store.dispatch(setDev());
    renderScreen(<SelectPesantren />);
    await press("Pilih Pesantren");
    await screen.findByText("Pilih Mitra Lumora");
    expect(mode()).toBe("prod");
    fireEvent.press(screen.getByTestId("backdrop"));
    await closed("Pilih Mitra Lumora");
    expect(mode()).toBe("dev");
  });

  it("fills the sign-in form for a demo, and empties it for any other", async () => {
    renderScreen(<SelectPesantren {...{ setHP, setPassword, setCode }} />);
    await press("Pilih Pesantren");
    await press("Lumora Demo");
    expect([mode(), chosen()?.app_id]).toEqual(["dev", "id.orvane.app.lumora.demo"]);
    expect([setHP.mock.lastCall, setPassword.mock.lastCall]).toEqual([[demoAccount.phone], [demoAccount.password]]);
    await closed("Pilih Mitra Lumora");

    await press("Lumora Demo");
    await press("Merana");
    expect([mode(), setHP.mock.lastCall, setPassword.mock.lastCall, setCode.mock.lastCall]).toEqual([
      "prod",
      [""],
      [""],
      ["103"],
    ]);
  });

  it("chooses the given institution once the list has loaded, but never a demo", async () => {
    store.dispatch(setDev());
    renderScreen(<SelectPesantren initialCode="104" noDemo />);
    await screen.findByText("Kasava");
    expect([mode(), chosen()?.code]).toEqual(["dev", "104"]);
    renderScreen(<SelectPesantren initialCode="100" noDemo />);
    await press("Pilih Pesantren");
    await screen.findByText("Merana");
    expect(screen.queryByText("Lumora Demo")).toBeNull();
    expect(chosen()?.code).toBe("104");
  });
});

test("a list of pages offers another try for each that fails, and shows no row twice", async () => {
  const pages = [
    [1, 2],
    [2, 3],
  ];
  const requested: number[] = [];
  const broken = new Set([0, 1]);
  jest.spyOn(global, "fetch").mockImplementation(async (address) => {
    const current_page = Number(new URL(String(address)).searchParams.get("page"));
    requested.push(current_page);
    // The first request for each page fails.
    if (broken.delete(current_page)) return Response.json({ status: "error" }, { status: 500 });
    const items = pages[current_page]?.map((id) => ({ id }));
    return Response.json({ status: "success", data: { items, current_page, total_pages: 2 } });
  });
  renderScreen(
    <PagedList<{ id: number }>
      query={{ name: "numbers", endpoint: "endpointUser", url: "numbers" }}
      renderItem={({ item }) => <Text>{`Baris ${item.id}`}</Text>}
    />,
  );
  const rows = () => screen.queryAllByText(/^Baris/).map(({ props }) => props.children);
  await press("Coba Lagi");
  // The list asks for the second page when the end of the first one is in sight.
  await screen.findByText("Baris 2");
  await screen.findByText("Coba Lagi");
  expect(rows()).toEqual(["Baris 1", "Baris 2"]);
  await press("Coba Lagi");
  await screen.findByText("Baris 3");
  expect(rows()).toEqual(["Baris 1", "Baris 2", "Baris 3"]);
  expect(requested).toEqual([0, 0, 1, 1]);
});

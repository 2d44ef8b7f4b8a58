import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from "@testing-library/react-native";
import { type ComponentProps, useState } from "react";
import { Text } from "react-native";
import { backend, resetBackend } from "../../backend/app";
import { Shell } from "../../src/app/Shell";
import { getScoreColor } from "../../src/components/look/scores";
import { getAttendanceColor, getAttendanceRemark } from "../../src/core/attendance";
import { queryClient } from "../../src/core/queries";
import { clearUser, setUser } from "../../src/core/slices/main";
import { persistor, store } from "../../src/core/store";
import { ScoreItem } from "../../src/features/evaluation/ScoreItem";
import type { AcademicStudent } from "../../src/features/students/directory";
import StudentClassFilter from "../../src/features/students/StudentClassFilter";
import { StudentInfoCard } from "../../src/features/students/StudentInfoCard";
import StudentPicker from "../../src/features/students/StudentPicker";
import StudentSchoolFilter from "../../src/features/students/StudentSchoolFilter";
import { wait } from "../../src/helpers/dates";
import { holdBack } from "../holdBack";
import { renderScreen } from "../render";

/** The filters and paging of each request for pupils. */
let requests: string[];
const onSelect = jest.fn();

beforeAll(() => persistor.ready);
beforeEach(() => {
  store.dispatch(setUser(backend.signIn("0812 0000 0202")));
  requests = [];
  onSelect.mockClear();
  const { fetch } = global;
  jest.spyOn(global, "fetch").mockImplementation((address, init) => {
    const { pathname, searchParams: query } = new URL(String(address));
    const fields = ["search", "school_id", "class_id", "pagination", "page"];
    if (pathname.endsWith("student/list")) requests.push(fields.map((field) => query.get(field)).join());
    return fetch(address, init);
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  resetBackend();
  queryClient.clear();
  store.dispatch(clearUser());
});

function Picker(props: Partial<ComponentProps<typeof StudentPicker>>) {
  const [selected, setSelected] = useState<AcademicStudent[]>([]);
  const take = (students: AcademicStudent[]) => {
    onSelect(students.length);
    setSelected(students);
  };
  return (
    <>
      <StudentPicker onSelect={(one) => take([one])} onSelectAll={take} selected={selected} {...props} />
      <Text>{`${selected.length} dipilih`}</Text>
    </>
  );
}

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const choose = async (chip: string, title: string, choice: string) => {
  await press(chip);
  await press(choice);
  await waitForElementToBeRemoved(() => screen.queryByText(title));
  await screen.findAllByText(choice);
};

describe("the student picker", () => {
  it("offers the classes of the chosen school, and forgets the class with the school", async () => {
    renderScreen(<Picker />);
    await press("Semua Kelas");
    await screen.findByText("Pilih sekolah terlebih dahulu.");
    expect(screen.queryByText("Pilih Kelas")).toBeNull();

    await choose("Semua Sekolah", "Pilih Sekolah", "SMP Baitul Vanora");
    await choose("Semua Kelas", "Pilih Kelas", "Kelas VIII - A");
    await screen.findByText("Abdullah Anwar");
    await choose("SMP Baitul Vanora", "Pilih Sekolah", "SMA Baitul Vanora");
    await screen.findByText("Semua Kelas");
    fireEvent.press(screen.getByLabelText("Hapus SMA Baitul Vanora"));
    await screen.findByText("Semua Sekolah");
    const first = requests.filter((request) => request.endsWith(",0"));
    expect(first).toEqual([",,,true,0", ",2,,true,0", ",2,211,true,0", ",3,,true,0", ",,,true,0"]);
  });

  it("chooses the rows that are there and then everybody, until the search changes", async () => {
    renderScreen(<Picker schoolId={2} classId={211} />);
    await screen.findByText("Abdullah Anwar");
    await press("Pilih Semua");
    // First the pupils on the first page are chosen, and then those on all pages.
    await waitFor(() => expect(onSelect.mock.calls.flat()).toEqual([0, expect.any(Number), 12]));
    await press("Abdullah Anwar");
    screen.getByText("1 dipilih");
    fireEvent.changeText(screen.getByPlaceholderText("Cari NIS atau Nama disini ..."), "zahra");
    await screen.findByText("0 dipilih");
    await waitFor(() => expect(requests.at(-1)).toBe("zahra,2,211,true,0"));
    expect(requests).toContain(",2,211,false,0");
    expect(onSelect.mock.calls.flat()).toEqual([0, expect.any(Number), 12, 1, 0]);
  });

  it("keeps a choice that was made before all pupils had loaded", async () => {
    renderScreen(<Picker schoolId={2} classId={211} />);
    await screen.findByText("Abdullah Anwar");
    const deliver = holdBack((_, address) => address.includes("pagination=false"));
    await press("Pilih Semua");
    await press("Abdullah Anwar");
    await deliver();
    await act(() => wait(100));
    expect(onSelect).toHaveBeenLastCalledWith(1);
  });

  it("tells how many were found, and shows rows of the caller's own", async () => {
    const count = jest.fn();
    const customRenderItem = ({ item }: { item: AcademicStudent }) => <Text>{`Antar ${item.name}`}</Text>;
    renderScreen(<Picker filters={[]} dormitoryId={1} setStudentLength={count} customRenderItem={customRenderItem} />);
    await screen.findByText("Antar Abdullah Hakim");
    expect(count).toHaveBeenCalledWith(48, "");
    expect(screen.queryByText("Pilih Semua")).toBeNull();

    const again = jest.fn();
    screen.unmount();
    renderScreen(<Picker filters={[]} dormitoryId={1} setStudentLength={again} customRenderItem={customRenderItem} />);
    await waitFor(() => expect(again).toHaveBeenCalledWith(48, ""));
  });
});

test("a filter whose choices didn't load offers another try", async () => {
  backend.next("GET", "/school", "refuse");
  renderScreen(<StudentSchoolFilter setSelected={onSelect} />);
  await press("Semua Sekolah");
  await press("Coba Lagi");
  await press("SMP Baitul Vanora");
  await waitFor(() => expect(onSelect).toHaveBeenCalledWith(2));
});

test("a class stays when it comes with its school, and goes when another school is chosen", () => {
  renderScreen(<StudentClassFilter setSelected={onSelect} />);
  screen.rerender(
    <Shell>
      <StudentClassFilter schoolId={2} selected={211} setSelected={onSelect} />
    </Shell>,
  );
  expect(onSelect).not.toHaveBeenCalled();
  screen.rerender(
    <Shell>
      <StudentClassFilter schoolId={3} selected={211} setSelected={onSelect} />
    </Shell>,
  );
  expect(onSelect.mock.calls).toEqual([[undefined]]);
});

test.each([
  ["late", "Telat", "warning"],
  ["haid", "Haid", "warning"],
  ["not_presence", "Tidak Hadir", "danger"],
  ["absent", "Absen", "danger"],
  ["excused", "Izin", "warning"],
  [undefined, "Hadir", "success"],
  ["", "Hadir", "success"],
  ["unheard_of", "-", "greyDark"],
])("attendance %s reads %s", (status, remark, color) => {
  expect([getAttendanceRemark(status), getAttendanceColor(status)]).toEqual([remark, color]);
});

test.each([
  [80, undefined, "success"],
  [79.5, undefined, "warning"],
  [1, undefined, "danger"],
  [0.5, undefined, "greyDark"],
  ["90", undefined, "greyDark"],
  [4, "Sikap", "success"],
  [3.9, "Sikap", "warning"],
  [1, "Sikap", "danger"],
])("a score of %p in the group %s is %s", (score, group, color) => {
  expect(getScoreColor(score, group).default).toBe(color);
});

test("a score of 0 is shown, and a missing one says so", () => {
  const student = { name: "Aisyah", nis: 7, school: "SMP", onPress: () => {} };
  renderScreen(
    <>
      <StudentInfoCard {...student} score={0} />
      <ScoreItem title="nh" score={90} />
      <ScoreItem title="remedi" />
    </>,
  );
  screen.getByText("0");
  screen.getByText("Nilai");
  expect(screen.getAllByText("Anda belum menambahkan penilaian")).toHaveLength(1);
});

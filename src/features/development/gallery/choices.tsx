import { useState } from "react";
import { ScrollView } from "react-native";
import Selecter from "../../../components/form/Selecter";
import SelecterV2 from "../../../components/form/SelecterV2";
import { HistoryList } from "../../../components/list/HistoryList";
import { Avatar } from "../../../components/look/Avatar";
import FilterChip from "../../../components/look/FilterChip";
import { getAttendanceColor, getAttendanceRemark } from "../../../core/attendance";
import { Box, Text } from "../../../core/theme";
import { LOGO } from "../../../settings/app";
import { SelectPesantren } from "../../account";
import { ScoreItem } from "../../evaluation";
import { type AcademicStudent, StudentInfoCard, StudentPicker, studentList } from "../../students";
import { Section } from "./Section";

const rooms = Array.from({ length: 30 }, (_, index) => ({ id: index + 1, name: `Kamar ${index + 1}` }));
const loans = [
  { id: "a", name: "Murabahah", subtitle: "Jual beli dengan keuntungan yang disepakati", image: LOGO.square },
  { id: "b", name: "Qardh", subtitle: "Pinjaman tanpa tambahan", image: LOGO.square },
  { id: "c", name: "Ijarah" },
];

function Choices() {
  const [chosenRooms, setRooms] = useState<number[]>([]);
  const [chosenRoom, setRoom] = useState<number[]>([3]);
  const [loan, setLoan] = useState<typeof loans>([]);
  const [account, setAccount] = useState("");
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <Section title="Several and single choices">
        <Selecter data={rooms} selected={chosenRooms} onSave={setRooms} buttonTitle="Pilih Kamar" />
        <Text variant="caption">{`saved: ${chosenRooms.join(", ")}`}</Text>
        <Selecter
          data={rooms.slice(0, 4)}
          selected={chosenRoom}
          onSave={setRoom}
          type="single"
          buttonTitle={rooms.find(({ id }) => id === chosenRoom[0])?.name ?? "Pilih satu kamar"}
          buttonDescription="Setinggi isinya"
          modalHeight="auto"
          showSearch={false}
        />
        <SelecterV2
          data={loans}
          selected={loan}
          onSave={setLoan}
          type="single"
          buttonTitle={loan[0]?.name ?? "Pilih Akad"}
          touched
          error={loan.length ? "" : "Harap pilih akad"}
        />
        <Selecter data={[]} selected={[]} onSave={() => {}} buttonTitle="Tanpa isi" />
        <Selecter data={rooms} selected={[]} onSave={() => {}} buttonTitle="Tidak tersedia" disabled />
      </Section>
      <Section title="Institutions">
        <SelectPesantren setHP={setAccount} />
        <Text variant="caption">{`demo account: ${account}`}</Text>
      </Section>
    </ScrollView>
  );
}

const student = { name: "Aisyah Ramadhan", nis: "20260063", school: "SMP Baitul Vanora" };

const Cards = () => (
  <ScrollView contentContainerStyle={{ padding: 16 }}>
    <Section title="Students">
      <StudentInfoCard
        {...student}
        className="Kelas VIII - A"
        dormitory="Asrama Khadijah"
        bordered
        onPress={() => {}}
      />
      <StudentInfoCard {...student} variant="primary" selected onPress={() => {}} />
      <StudentInfoCard
        {...student}
        avatarProps={{ title: student.name, initial: true }}
        mark={["present", "late", "haid", "not_presence", "absent"].map((status) => ({
          text: getAttendanceRemark(status),
          color: getAttendanceColor(status),
        }))}
        score={86}
      />
      <StudentInfoCard {...student} score={null} />
      <StudentInfoCard {...student} score={{ value: 7, background: "infoLighter", text: "info" }} />
      <Avatar title="Siti Rahmawati" initial size={60} color="primary" radius="s" />
    </Section>
    <Section title="Scores">
      <ScoreItem title="nh" score={90} />
      <ScoreItem title="ulangan harian" score={62} predicate="C" textVariant="bold" description="Bab 3" />
      <ScoreItem title="remedi" isRemedi onPress={() => {}} />
      <ScoreItem title="sikap" score={3} evaluationType="Sikap" />
    </Section>
  </ScrollView>
);

function Students() {
  const [selected, setSelected] = useState<AcademicStudent[]>([]);
  const toggle = (student: AcademicStudent) =>
    setSelected((before) => {
      const others = before.filter(({ id }) => id !== student.id);
      return others.length < before.length ? others : [...before, student];
    });
  return (
    <StudentPicker
      onSelect={toggle}
      onSelectAll={setSelected}
      selected={selected}
      submit={{ label: `Simpan (${selected.length})`, onPress: () => {} }}
      emptyMessage="Data tidak ditemukan."
    />
  );
}

const Histories = () => (
  <HistoryList
    query={(from) => studentList({ search: from.slice(-1) })}
    renderItem={({ item }) => <StudentInfoCard name={item.name} nis={item.nis} school={item.school_name} />}
  />
);

const pages = { Choices, Cards, Picker: Students, Histories };
type Page = keyof typeof pages;

/** Choosers, pupil and score cards, and lists that load page by page. The lists load only for a signed-in user. */
export default function ChoicesAndLists() {
  const [page, setPage] = useState<Page>("Choices");
  const Content = pages[page];
  return (
    <Box flex={1} backgroundColor="background">
      <Box flexDirection="row" flexWrap="wrap" gap="s" padding="s">
        {(Object.keys(pages) as Page[]).map((name) => (
          <FilterChip
            key={name}
            label={name}
            isActive={name === page}
            onPress={() => setPage(name)}
            onDelete={() => setPage("Choices")}
          />
        ))}
      </Box>
      <Content />
    </Box>
  );
}

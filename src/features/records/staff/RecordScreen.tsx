import { useRef, useState } from "react";
import { WholeList } from "../../../components/list/WholeList";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { isOne } from "../../../core/roles";
import { Box, Text } from "../../../core/theme";
import { useToday } from "../../../core/today";
import { useUser } from "../../../core/user";
import { type AcademicStudent, classOf, StudentInfoCard } from "../../students";
import { AuthorCard } from "../AuthorCard";
import { DecisionSheet } from "../decisions/DecisionSheet";
import { recordKinds } from "../kinds";
import type { StudentRecord } from "../records";
import { recordsBetween } from "../requests";
import { mayChange, type WrittenKindName } from "../staffRecords";
import { DeletionSheet } from "./DeletionSheet";
import { staffKinds } from "./kinds";
import { PermitStatus } from "./PermitStatus";
import { RangeFilter } from "./RangeFilter";
import { type Editing, RecordSheet } from "./RecordSheet";
import { type RangeName, rangeOf } from "./ranges";

/** The records of one kind that staff have written about a pupil. */
export default function RecordScreen({ route }: ScreenProps<{ kind: WrittenKindName; data: AcademicStudent }>) {
  const { kind, data: student } = route.params;
  const { heading, empty, lines } = staffKinds[kind];
  const { user } = useUser();
  const [range, setRange] = useState<RangeName>("Satu Bulan");
  const today = useToday();
  const read = useList({ ...recordsBetween(kind, student.id, rangeOf(range, today)), showError: false });
  const [editing, setEditing] = useState<Editing>();
  const [deleted, setDeleted] = useState<StudentRecord>();
  const [decided, setDecided] = useState<StudentRecord>();
  const memory = useRef({ tells: true, opened: false });
  return (
    <Container backgroundColor="background">
      <Box padding="m" gap="m">
        <StudentInfoCard
          variant="primary"
          name={student.name}
          nis={student.nis}
          school={student.school_name}
          {...(kind !== "medical" && { className: classOf(student), dormitory: student.dormitory_name })}
        />
        <Box flexDirection="row" justifyContent="space-between" alignItems="center" gap="s">
          <Text variant="subtitle_2" flexShrink={1} accessibilityRole="header">
            {heading}
          </Text>
          <RangeFilter chosen={range} onChoose={setRange} />
        </Box>
      </Box>
      <WholeList
        read={read}
        emptyMessage={empty}
        contentContainerStyle={{ paddingHorizontal: 16 }}
        renderItem={({ item }) => {
          const isChangeable = mayChange(kind, item, user);
          return (
            <AuthorCard
              title={recordKinds[kind].title(item)}
              lines={lines(item)}
              reply={item.guardian_reply}
              onPress={isChangeable ? () => setEditing({ record: item }) : undefined}
              onDelete={isChangeable ? () => setDeleted(item) : undefined}
            >
              {kind === "permit" && (
                <PermitStatus permit={item} onDecide={isOne(user?.security) ? () => setDecided(item) : undefined} />
              )}
            </AuthorCard>
          );
        }}
      />
      <FloatingButton iconName="add" onPress={() => setEditing({})} />
      <RecordSheet {...{ kind, student, memory, editing, setEditing }} />
      <DeletionSheet kind={kind} record={deleted} setRecord={setDeleted} />
      {kind === "permit" && <DecisionSheet quick permit={decided} setPermit={setDecided} />}
    </Container>
  );
}

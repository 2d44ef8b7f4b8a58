import type { Dispatch, SetStateAction } from "react";
import { StyleSheet } from "react-native";
import { ScrollView } from "../../../components/page/ScrollView";
import { useMutation } from "../../../core/mutations";
import { Box, Text } from "../../../core/theme";
import { Answers } from "../Answers";
import { type KeptKindName, refreshRecords } from "../kept";
import type { StudentRecord } from "../records";
import { removal, writeRecord } from "../requests";
import { SubjectSheet } from "../SubjectSheet";
import { staffKinds } from "./kinds";

interface DeletionSheetProps {
  kind: KeptKindName;
  record: StudentRecord | undefined;
  setRecord: Dispatch<SetStateAction<StudentRecord | undefined>>;
}

/** Asks before a record is deleted. */
export const DeletionSheet = ({ kind, record, setRecord }: DeletionSheetProps) => (
  <SubjectSheet subject={record} setSubject={setRecord} height="50%">
    {(record, close) => <Question kind={kind} record={record} onClose={close} />}
  </SubjectSheet>
);

interface QuestionProps {
  kind: KeptKindName;
  record: StudentRecord;
  onClose: () => void;
}

function Question({ kind, record, onClose }: QuestionProps) {
  const { noun, about } = staffKinds[kind];
  const [send, { isLoading }] = useMutation({
    ...writeRecord(kind),
    // The list tells what has become of it, also when no answer came.
    onSettled: () => {
      refreshRecords(kind);
      onClose();
    },
  });
  return (
    <>
      <ScrollView contentContainerStyle={styles.question}>
        <Text variant="body_2">{`Hapus ${noun} Berikut ?`}</Text>
        {about.map(([label, field]) => (
          <Box key={field} alignItems="center">
            {!!label && <Text variant="body_2">{label}</Text>}
            <Text variant="bold" textAlign="center">
              {record[field]}
            </Text>
          </Box>
        ))}
      </ScrollView>
      <Answers
        label="Hapus"
        color="danger"
        loading={isLoading}
        onPress={() => send(removal(kind, record.id))}
        onBack={onClose}
      />
    </>
  );
}

const styles = StyleSheet.create({ question: { flexGrow: 1, justifyContent: "center", alignItems: "center", gap: 4 } });

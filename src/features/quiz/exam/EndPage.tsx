import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Animation } from "../../../components/look/Animation";
import { MainButton } from "../../../components/look/MainButton";
import { ScrollView } from "../../../components/page/ScrollView";
import { goBack } from "../../../core/navigation";
import { Box } from "../../../core/theme";
import { ExamBar } from "./ExamBar";

/** Shown when the user has already taken the exam. Its button leads back to the other exams. */
export const EndPage = ({ title, children }: { title?: string; children: ReactNode }) => (
  <>
    <ExamBar title={title} />
    <ScrollView contentContainerStyle={styles.page}>
      <Animation name="survey_full" width="100%" />
      {children}
    </ScrollView>
    <Box padding="m">
      <MainButton label="Lihat Ujian Lain" onPress={goBack} />
    </Box>
  </>
);

const styles = StyleSheet.create({ page: { flexGrow: 1, padding: 16, gap: 8 } });

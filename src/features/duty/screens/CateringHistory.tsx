import { useState } from "react";
import { ScrollView } from "react-native";
import { DayHistory } from "../../../components/list/DayHistory";
import { Button } from "../../../components/look/Button";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import { SubjectSheet } from "../../../components/window/SubjectSheet";
import { Box } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { formatDateTime } from "../../../helpers/dates";
import { LogLine } from "../LogLine";
import type { CateringRecord, LogEntry } from "../records";
import { mealHistory } from "../requests";
import { labelOf, mealSteps } from "../steps";

const textOf = ({ status_type, created_on }: LogEntry) =>
  `Katering berstatus ${labelOf(mealSteps, status_type)} pada ${formatDateTime(created_on, "dddd, DD-MM-YYYY HH:mm")}`;

/** The meals of one day, each with its steps. */
export default function CateringHistory() {
  const { user } = useUser();
  const [meal, setMeal] = useState<CateringRecord>();
  return (
    <Container backgroundColor="background">
      <DayHistory
        query={(day) => mealHistory(user?.id, day)}
        renderItem={({ item }) => (
          <Row
            title={item.dormitory_name}
            borderRadius="s"
            right={<Button label="Lihat Riwayat" secondary height={40} onPress={() => setMeal(item)} />}
          />
        )}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16 }}
      />
      <SubjectSheet subject={meal} setSubject={setMeal} title={(one) => `Riwayat Status ${one.dormitory_name ?? ""}`}>
        {({ status_logs }) => (
          <ScrollView>
            <Box gap="m">
              {status_logs?.map((entry, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a log only grows
                <LogLine key={index} text={textOf(entry)} entry={entry} />
              ))}
            </Box>
          </ScrollView>
        )}
      </SubjectSheet>
    </Container>
  );
}

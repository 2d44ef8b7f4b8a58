import { useState } from "react";
import { WholeList } from "../../../components/list/WholeList";
import { Button } from "../../../components/look/Button";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { Box } from "../../../core/theme";
import { StudentInfoCard } from "../../students";
import { nameOf } from "../students";
import { LksEvaluationItem } from "./LksEvaluationItem";
import type { HomeroomParams, LksKind } from "./records";
import { lksEvaluations } from "./requests";

const kinds: [LksKind, string][] = [
  ["monthly", "Bulanan"],
  ["semester", "Semester"],
];

/** A pupil's LKS evaluations: either those for a month, or those for a semester. */
export default function LksHistory({ route: { params }, navigation }: ScreenProps<HomeroomParams>) {
  const { homeroom, student } = params;
  const [kind, setKind] = useState<LksKind>("monthly");
  return (
    <Container backgroundColor="background">
      <Box padding="m" gap="m">
        <StudentInfoCard variant="primary" name={nameOf(student)} nis={student.nis} school={student.school_name} />
        <Box flexDirection="row" gap="s" accessibilityRole="radiogroup">
          {kinds.map(([one, label]) => (
            <Button
              key={one}
              label={label}
              onPress={() => setKind(one)}
              checked={one === kind}
              bgColor={one === kind ? "primary" : "white"}
              borderColor={one === kind ? "primary" : "grey"}
              bordered
              containerStyle={{ flex: 1 }}
            />
          ))}
        </Box>
      </Box>
      <WholeList
        key={kind}
        read={useList(lksEvaluations(kind, params))}
        renderItem={({ item }) => (
          <LksEvaluationItem
            evaluation={item}
            onPress={() => navigation.navigate("create-evaluation", { homeroom, student, initialData: item })}
          />
        )}
        ItemSeparatorComponent={() => <Box height={8} />}
        emptyMessage="Belum ada penilaian."
        contentContainerStyle={{ paddingHorizontal: 16 }}
      />
      <FloatingButton
        iconName="add"
        label="Penilaian"
        onPress={() => navigation.navigate("create-evaluation", { homeroom, student })}
      />
    </Container>
  );
}

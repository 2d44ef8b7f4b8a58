import { useState } from "react";
import { SelectField } from "../../../components/form/SelectField";
import { WholeList } from "../../../components/list/WholeList";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { useList, useQuery } from "../../../core/queries";
import type { Call } from "../../../core/request";
import { Box, Text } from "../../../core/theme";
import { useReturn } from "../../../core/useReturn";
import { staffRecord } from "../../staff";
import { programClasses } from "../requests";

interface School {
  school_id: number;
  school_name: string;
}
const profile = (): Call<{ schools?: School[] } | null> => ({
  ...staffRecord("tutor"),
  data: undefined,
  optional: true,
});

/** The programmes that the tutor leads at the chosen school. */
export default function ProgramList({ navigation }: ScreenProps) {
  const tutor = useQuery(profile());
  const schools = tutor.data?.schools;
  const [chosen, setChosen] = useState<School>();
  const school = chosen ?? schools?.[0];
  const call = programClasses(school?.school_id);
  const programs = useList({ ...call, showError: false, enabled: !!school });
  useReturn(call.name);
  return (
    <Container backgroundColor="background">
      <Box padding="m">
        <SelectField
          label="Sekolah"
          options={(schools ?? []).map((one) => ({ ...one, name: one.school_name }))}
          value={school?.school_name}
          isChosen={({ school_id }) => school_id === school?.school_id}
          onChoose={setChosen}
          read={tutor}
        />
      </Box>
      <WholeList
        read={school ? programs : { ...tutor, data: tutor.data === undefined ? undefined : [] }}
        renderItem={({ item: program }) => (
          <Row
            title={program.program_name}
            lines={[program.school_name]}
            right={
              <Box alignItems="flex-end" maxWidth="45%">
                <Text variant="caption">Tahun Akademik</Text>
                <Text variant="smallbold" textAlign="right">
                  {program.academic_period_name}
                </Text>
              </Box>
            }
            borderRadius="s"
            onPress={() => navigation.navigate("tutor_class_materials", { class: program })}
          />
        )}
        emptyMessage="Tidak ada kelas hari ini."
        contentContainerStyle={{ paddingHorizontal: 16 }}
      />
    </Container>
  );
}

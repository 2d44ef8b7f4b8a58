import { PagedList } from "../../../components/list/PagedList";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { WordMenu } from "../../../components/page/WordMenu";
import { capitalizeEveryWord, withDashes } from "../../../helpers/text";
import type { AcademicStudent } from "../../students";
import { garmentsOf } from "../requests";
import { labelOf, laundrySteps, stepChoices } from "../steps";

/** The step that every garment shows, since the service doesn't say which step a garment has reached. */
const FIRST = "packed";

/** A pupil's garments. The menu of each opens the form of a step. */
export default function Garments({ route, navigation }: ScreenProps<{ student: AcademicStudent }>) {
  return (
    <Container backgroundColor="background">
      <PagedList
        query={garmentsOf(route.params.student.id)}
        renderItem={({ item: cloth }) => (
          <Row
            title={capitalizeEveryWord([cloth.type_group, cloth.type_name].filter(Boolean).join(" - "))}
            lines={[withDashes`Kode: ${cloth.code}`]}
            borderRadius="s"
            right={
              <WordMenu
                label={cloth.code}
                word={labelOf(laundrySteps, FIRST)}
                choices={stepChoices(laundrySteps, FIRST, (status) =>
                  navigation.navigate("laundry", { cloth, status }),
                )}
                divided
              />
            }
          />
        )}
        emptyMessage="Data tidak ditemukan"
        contentContainerStyle={{ padding: 16 }}
      />
    </Container>
  );
}

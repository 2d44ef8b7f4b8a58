import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { StudentList } from "../StudentList";
import type { HomeroomClass } from "./records";
import { classStudents } from "./requests";

interface Params {
  /** The route that opens when the user chooses a pupil. */
  type: "evaluation" | "notes";
  homeroom: HomeroomClass;
}

/** Chooses a pupil of a homeroom class. */
export default function ClassStudents({ route: { params }, navigation }: ScreenProps<Params>) {
  const { type, homeroom } = params;
  return (
    <Container>
      <StudentList
        read={useList(classStudents(homeroom))}
        onSelect={(student) => navigation.navigate(type, { homeroom, student })}
      />
    </Container>
  );
}

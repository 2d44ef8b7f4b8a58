import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import type { ScreenProps } from "../../../components/page/routes";
import { FRESH } from "../../../core/comeBack";
import { navigate } from "../../../core/navigation";
import { useList } from "../../../core/queries";
import { StudentList } from "../StudentList";
import type { HomeroomClass } from "./records";
import { classStudents, homeroomClasses } from "./requests";

interface Params {
  /** The route that opens when the user chooses a pupil. */
  type: "evaluation" | "notes";
  homeroom: HomeroomClass;
}

/** The class as the service lists it now, or null if the user no longer looks after it. */
function newestOf(opened: HomeroomClass, classes: HomeroomClass[]): HomeroomClass | null {
  const semesters = classes.filter(({ class_id }) => class_id === opened.class_id);
  const same = semesters.find(({ academic_period_id }) => academic_period_id === opened.academic_period_id);
  return same ?? semesters[0] ?? null;
}

/**
 * Chooses a pupil of a homeroom class. If the page was left open over the holidays, the class has a new semester by then,
 * and the pupils' remarks and scores belong to that. So the list of classes comes first.
 */
export default function ClassStudents({ route: { params } }: ScreenProps<Params>) {
  const read = useList({ ...homeroomClasses(), staleTime: FRESH });
  const homeroom = read.data && newestOf(params.homeroom, read.data);
  return (
    <Container>
      <Loaded read={{ ...read, data: homeroom }}>{(homeroom) => <Students {...params} homeroom={homeroom} />}</Loaded>
    </Container>
  );
}

function Students({ type, homeroom }: Params) {
  return (
    <StudentList
      read={useList(classStudents(homeroom))}
      onSelect={(student) => navigate(type, { homeroom, student })}
    />
  );
}

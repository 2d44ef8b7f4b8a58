import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { FRESH } from "../../../core/comeBack";
import { useList } from "../../../core/queries";
import { StudentList } from "../StudentList";
import type { HomeroomClass } from "./records";
import { classStudents, homeroomClasses } from "./requests";

interface Params {
  /** The route that opens when the user chooses a pupil. */
  type: "evaluation" | "notes";
  homeroom: HomeroomClass;
}

/**
 * The class as the service lists it now. If the page was left open over the holidays, the class has a new semester by
 * then, and the pupils' remarks and scores belong to that.
 */
function useNewest(opened: HomeroomClass): HomeroomClass {
  const classes = useList({ ...homeroomClasses(), staleTime: FRESH, showError: false }).data ?? [];
  const semesters = classes.filter(({ class_id }) => class_id === opened.class_id);
  const same = semesters.find(({ academic_period_id }) => academic_period_id === opened.academic_period_id);
  return same ?? semesters[0] ?? opened;
}

/** Chooses a pupil of a homeroom class. */
export default function ClassStudents({ route: { params }, navigation }: ScreenProps<Params>) {
  const { type } = params;
  const homeroom = useNewest(params.homeroom);
  return (
    <Container>
      <StudentList
        read={useList(classStudents(homeroom))}
        onSelect={(student) => navigation.navigate(type, { homeroom, student })}
      />
    </Container>
  );
}

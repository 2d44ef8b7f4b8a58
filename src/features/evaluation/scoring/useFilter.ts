import { useReducer } from "react";
import { useList } from "../../../core/queries";
import type { PageData } from "../../../core/records";
import { setFilter } from "../../../core/slices/main";
import { useAppDispatch, useAppSelector } from "../../../core/store";
import { useToday } from "../../../core/today";
import { useReads } from "../../../core/useReads";
import { useUser } from "../../../core/user";
import { sameId } from "../../../helpers/choice";
import type { SchoolRow, UserType } from "./records";
import { choose, filterOf, type InstructorCourse, inTime, isChosen, savedFilter, selectionOf } from "./selection";
import { type Step, stepsOf } from "./steps";

/** Narrows pupils down to one group that the user teaches. Each step loads its list once the step before is done. */
export function useFilter(userType: UserType) {
  const { user } = useUser();
  const saved = savedFilter(useAppSelector(({ main }) => main.filter));
  const dispatch = useAppDispatch();
  const [chosen, take] = useReducer(choose, saved, selectionOf);
  const selection = inTime(chosen, useToday());
  const [first, ...others] = stepsOf(userType, user?.id ?? "") as [Step<SchoolRow>, ...Step[]];

  const schools = useList<SchoolRow>(first.list(selection, ""));
  const school = schools.data?.find(({ school_id }) => sameId(school_id, selection.school_id_input));
  // The filter was kept for a teacher, so its `t_id` doesn't help a tutor.
  const known = userType === "Guru" && sameId(saved.school_id, selection.school_id_input) ? saved.t_id : undefined;
  const t_id = (userType === "Tutor" ? school?.tutor_id : school?.teacher_id) ?? known;

  const isOpen = (index: number) =>
    !index || (t_id !== undefined && [first, ...others].slice(0, index).every(({ name }) => isChosen(selection, name)));
  const open = others.filter((_, index) => isOpen(index + 1));
  const lists = useReads<Record<string, PageData<unknown> | null>>(
    Object.fromEntries(open.map((step) => [step.name, step.list(selection, t_id ?? "")])),
  );

  const courses = (lists.course?.data?.items ?? []) as InstructorCourse[];
  const chosenCourses = courses.filter(({ course_id }) => sameId(course_id, selection.mapel_id_input));
  // The kept course only counts if it is the chosen one: otherwise the user would score the wrong course.
  const remembered = sameId(saved.mapel_id, selection.mapel_id_input) ? saved.indicator : undefined;
  const indicator = chosenCourses.length ? chosenCourses : (remembered ?? []);
  return {
    selection,
    /** The user's id as a teacher or a tutor at the chosen school. */
    t_id,
    school,
    indicator,
    isComplete: isOpen(others.length + 1),
    fields: ([first, ...others] as Step[]).map((step, index) => {
      const read = lists[step.name];
      return {
        step,
        shown: step.shown(selection),
        read: index
          ? read && { ...read, data: read.data === undefined ? undefined : (read.data?.items ?? []) }
          : schools,
        disabled: !isOpen(index),
        choose: (row: unknown) => take({ step: step.name, values: step.valuesOf(row as never) }),
      };
    }),
    /** Keeps a teacher's filter for the next time. */
    save: () => userType === "Guru" && dispatch(setFilter(filterOf(selection, { t_id, indicator }))),
  };
}

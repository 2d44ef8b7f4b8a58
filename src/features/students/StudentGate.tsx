import { Fragment, type ReactNode } from "react";
import { Loaded } from "../../components/page/Loaded";
import { useQuery } from "../../core/queries";
import type { GuardianStudent } from "./records";
import { studentById } from "./requests";

/** With `lasting` the loaded pupil stays in the cache until the user signs out. */
const useStudent = (id: number | string, lasting = false) =>
  useQuery({ ...studentById(id), loginedOnly: true, cacheTime: lasting ? Number.POSITIVE_INFINITY : undefined });

interface StudentGateProps {
  id: number | string;
  /** "flat" shows no text while the pupil loads. */
  type?: "flat";
  lasting?: boolean;
  children: (student: GuardianStudent) => ReactNode;
}

/**
 * Loads a pupil, and then shows a page about them. For another pupil the page begins anew, with nothing typed or
 * chosen.
 */
export function StudentGate({ id, type, lasting, children }: StudentGateProps) {
  return (
    <Loaded read={useStudent(id, lasting)} waiting={type === "flat" ? undefined : "Sedang mendapatkan data ..."}>
      {(student) => <Fragment key={id}>{children(student)}</Fragment>}
    </Loaded>
  );
}

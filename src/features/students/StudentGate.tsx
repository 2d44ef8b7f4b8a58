import { Fragment, type ReactNode } from "react";
import { Loaded } from "../../components/page/Loaded";
import { useQuery } from "../../core/queries";
import type { GuardianStudent } from "./records";
import { studentRecord } from "./requests";

export const useStudent = (id: number | string) => useQuery({ ...studentRecord(id), loginedOnly: true });

interface StudentGateProps {
  id: number | string;
  /** "flat" waits without a word. */
  type?: "flat";
  children: (student: GuardianStudent) => ReactNode;
}

/** Stands before a page about one student. The page starts afresh for another one. */
export function StudentGate({ id, type, children }: StudentGateProps) {
  return (
    <Loaded read={useStudent(id)} waiting={type === "flat" ? undefined : "Sedang mendapatkan data ..."}>
      {(student) => <Fragment key={id}>{children(student)}</Fragment>}
    </Loaded>
  );
}

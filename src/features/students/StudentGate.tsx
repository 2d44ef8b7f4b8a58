import { Fragment, type ReactNode } from "react";
import { Loaded } from "../../components/page/Loaded";
import { useQuery } from "../../core/queries";
import type { GuardianStudent } from "./records";
import { studentById } from "./requests";

/** With `lasting` the record is kept for as long as its reader stays signed in. */
const useStudent = (id: number | string, lasting = false) =>
  useQuery({ ...studentById(id), loginedOnly: true, cacheTime: lasting ? Number.POSITIVE_INFINITY : undefined });

interface StudentGateProps {
  id: number | string;
  /** "flat" waits without a word. */
  type?: "flat";
  lasting?: boolean;
  children: (student: GuardianStudent) => ReactNode;
}

/** Stands before a page about one student. The page starts afresh for another one. */
export function StudentGate({ id, type, lasting, children }: StudentGateProps) {
  return (
    <Loaded read={useStudent(id, lasting)} waiting={type === "flat" ? undefined : "Sedang mendapatkan data ..."}>
      {(student) => <Fragment key={id}>{children(student)}</Fragment>}
    </Loaded>
  );
}

import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import type { ScreenProps } from "../../../components/page/routes";
import { Tabs } from "../../../components/page/Tabs";
import { refresh } from "../../../core/queries";
import { StudentGate } from "../../students";
import { InstallmentBills } from "./InstallmentBills";
import { PaidBills } from "./PaidBills";
import { RegularBills } from "./RegularBills";

interface Params {
  student_id: number | string;
  /** The name of the tab that is open at first. */
  initialRouteName?: string;
}

/** A pupil's school bills, both open and paid. */
export default function TuitionBills({ route }: ScreenProps<Params>) {
  const { student_id, initialRouteName } = route.params;
  useFocusEffect(useCallback(() => refresh("status", "banner_loket"), []));
  return (
    <StudentGate id={student_id}>
      {(student) => (
        <Tabs
          first={initialRouteName}
          onOpen={(name) => name === "Riwayat" && refresh("paid")}
          tabs={[
            { name: "Reguler", content: <RegularBills student={student} /> },
            { name: "Cicilan", content: <InstallmentBills student={student} /> },
            { name: "Riwayat", content: <PaidBills student={student} /> },
          ]}
        />
      )}
    </StudentGate>
  );
}

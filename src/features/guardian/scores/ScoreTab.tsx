import { FormInput } from "../../../components/form/FormInput";
import { Loaded } from "../../../components/page/Loaded";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { ScrollView } from "../../../components/page/ScrollView";
import { refresh, useList } from "../../../core/queries";
import { useReads } from "../../../core/useReads";
import type { GuardianStudent } from "../../students";
import { nameOfMonth, nameOfPeriod } from "./periods";
import { Report } from "./Report";
import type { AcademicPeriod } from "./records";
import { monthlyReads, periodList, yearlyReads } from "./requests";
import { monthlySections, yearlySections } from "./sections";
import { usePeriod } from "./usePeriod";
import { useProgramScores } from "./useProgramScores";

/**
 * How the report of a month differs from that of a whole period. Pulling the page down repeats only the reads in
 * `pulled`.
 */
const views = {
  month: {
    readsOf: monthlyReads,
    sectionsOf: monthlySections,
    pulled: ["activeness_daily", "lks_monthly", "student_report", "student_absences", "student_remarks"],
  },
  period: {
    readsOf: yearlyReads,
    sectionsOf: yearlySections,
    pulled: ["student_report", "student_remarks", "student_extras", "student_program_score"],
  },
};

interface ScoreTabProps {
  student: GuardianStudent;
  view: keyof typeof views;
}

/** A pupil's report of one month, or of a whole period. */
export function ScoreTab(props: ScoreTabProps) {
  const periods = useList({ ...periodList(props.student.school_id), loginedOnly: true });
  return <Loaded read={periods}>{(all) => <Scores periods={all} {...props} />}</Loaded>;
}

function Scores({ student, view, periods }: ScoreTabProps & { periods: AcademicPeriod[] }) {
  const { period, months, month, setMonth, choosePeriod } = usePeriod(periods);
  const { readsOf, sectionsOf, pulled } = views[view];
  const reads = useReads(readsOf(student, period, month));
  const programScores = useProgramScores(student, period, reads.programs?.data);
  return (
    <ScrollView
      contentContainerStyle={{ padding: 16, gap: 16 }}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => refresh(...pulled)} />}
    >
      <FormInput.Option
        label="Periode"
        options={periods.map((one) => ({ name: nameOfPeriod(one), value: String(one.id) }))}
        valueRemark={period && nameOfPeriod(period)}
        onSelect={(_, id) => choosePeriod(id)}
      />
      {view === "month" && (
        <FormInput.Option
          label="Bulan"
          options={months.map((value) => ({ name: nameOfMonth(value), value }))}
          valueRemark={month && months.includes(month) ? nameOfMonth(month) : ""}
          onSelect={(_, value) => setMonth(value)}
        />
      )}
      <Report {...{ sectionsOf, reads, programScores, student, period }} />
    </ScrollView>
  );
}

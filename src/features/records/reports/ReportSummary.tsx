import { LatestBlock } from "../../../components/list/LatestBlock";
import { latestReports } from "../requests";
import type { ReportKindName } from "../staffRecords";
import { ReportCard } from "./ReportCard";
import { reportKinds } from "./reports";

/** The latest reports of the institution's counsellors or paramedics. */
export function ReportSummary({ kind }: { kind: ReportKindName }) {
  const { latest, empty, openAll } = reportKinds[kind];
  return (
    <LatestBlock
      title={latest}
      linkText="Lihat Semua"
      onAll={openAll}
      query={latestReports(kind)}
      renderItem={(report) => <ReportCard kind={kind} report={report} />}
      emptyMessage={empty}
    />
  );
}

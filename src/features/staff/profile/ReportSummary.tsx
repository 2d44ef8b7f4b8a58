import { LatestBlock } from "../../../components/list/LatestBlock";
import { useMutation } from "../../../core/mutations";
import { navigate } from "../../../core/navigation";
import { refresh } from "../../../core/queries";
import { ReportCard } from "./ReportCard";
import { type ReportKindName, reportKinds, type StaffReport } from "./reports";
import { deleteReport, latestReports } from "./requests";

/** The latest counselling reports of the institution's counsellors. */
export const CounsellingReportSummary = () => (
  <ReportSummary
    kind="counselling"
    title="Konseling Terbaru"
    emptyMessage="Belum Ada Laporan Konseling"
    onAll={() => navigate("counselling_history")}
    onOpen={(counselling) => navigate("counselling_form", { counselling })}
  />
);

/** The latest checkups. */
export const CheckupReportSummary = () => (
  <ReportSummary
    kind="checkup"
    title="Checkup Terbaru"
    emptyMessage="Belum Ada Laporan Medis"
    onAll={() => navigate("checkup_history")}
    onOpen={(checkup) => navigate("checkup_form", { checkup })}
  />
);

interface ReportSummaryProps {
  kind: ReportKindName;
  title: string;
  emptyMessage: string;
  onAll: () => void;
  onOpen: (report: StaffReport) => void;
}

function ReportSummary({ kind, onOpen, ...block }: ReportSummaryProps) {
  const reports = reportKinds[kind];
  // A deletion whose answer was lost shows in the list, too.
  const [remove] = useMutation({ ...deleteReport(reports), onSettled: () => refresh(reports.name) });
  return (
    <LatestBlock
      {...block}
      linkText="Lihat Semua"
      query={latestReports(reports)}
      renderItem={(report) => (
        <ReportCard
          kind={kind}
          data={report}
          onPress={() => onOpen(report)}
          onDelete={() => remove({ addOnUrl: `?id=${report.id}` })}
        />
      )}
    />
  );
}

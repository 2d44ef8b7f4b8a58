import { askDelete } from "../../../core/askDelete";
import { Box, Text } from "../../../core/theme";
import { useRemove } from "../../../core/useRemove";
import { useUser } from "../../../core/user";
import { withDashes } from "../../../helpers/text";
import { AuthorCard } from "../AuthorCard";
import { recordKinds } from "../kinds";
import type { StudentRecord } from "../records";
import { removal, writeRecord } from "../requests";
import { isAuthor, type ReportKindName, refreshRecords } from "../staffRecords";
import { deletionOf, reportKinds } from "./reports";

interface ReportCardProps {
  kind: ReportKindName;
  report: StudentRecord;
}

/** A counsellor's or a paramedic's report about a pupil. Its author can open and delete it. */
export function ReportCard({ kind, report }: ReportCardProps) {
  const { lines, openForm } = reportKinds[kind];
  const isOwn = isAuthor(kind, report, useUser().user);
  // Loads the list anew also after a failure: the report may have been deleted, and only the answer was lost.
  const [remove] = useRemove({ ...writeRecord(kind), onSettled: () => refreshRecords(kind) });
  const ask = () =>
    askDelete({
      ...deletionOf(kind, kind === "medical" ? "kesehatan" : "konseling", report),
      onYes: () => remove(removal(kind, report.id)),
    });
  return (
    <AuthorCard
      fill="background"
      head={
        <Box marginBottom="xs">
          <Text variant="subtitle_2" color="primary">
            {report.student_name}
          </Text>
          <Text variant="caption" color="primary">{withDashes`${report.student_nis} / ${report.school_name}`}</Text>
        </Box>
      }
      title={recordKinds[kind].title(report)}
      lines={lines(report)}
      reply={report.guardian_reply}
      onPress={isOwn ? () => openForm(report) : undefined}
      onDelete={isOwn ? ask : undefined}
    />
  );
}

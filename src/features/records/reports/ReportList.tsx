import { useState } from "react";
import { PagedList } from "../../../components/list/PagedList";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { refresh } from "../../../core/queries";
import { Box } from "../../../core/theme";
import { StudentSearch } from "../../students";
import { latestReports, reportList } from "../requests";
import type { ReportKindName } from "../staffRecords";
import { ReportCard } from "./ReportCard";

const white = { backgroundColor: "white" };
const Gap = () => <Box height={8} />;

/** All reports of one kind, whichever pupil they are about. */
export default function ReportList({ route }: ScreenProps<{ kind: ReportKindName }>) {
  const { kind } = route.params;
  const [search, setSearch] = useState("");
  return (
    <Container>
      <StudentSearch onSearch={setSearch} />
      <PagedList
        query={reportList(kind, search)}
        onRefresh={() => refresh(latestReports(kind).name)}
        renderItem={({ item }) => <ReportCard kind={kind} report={item} />}
        ItemSeparatorComponent={Gap}
        style={white}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16, ...white }}
      />
    </Container>
  );
}

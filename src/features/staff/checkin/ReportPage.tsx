import type { ReactNode } from "react";
import { MainButton } from "../../../components/look/MainButton";
import { StatusCard } from "../../../components/look/StatusCard";
import { Container } from "../../../components/page/Container";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { ScrollView } from "../../../components/page/ScrollView";
import { ResultSheet } from "./ResultSheet";
import type { useArea } from "./useArea";
import type { Report } from "./useReport";

interface ReportPageProps {
  area: ReturnType<typeof useArea>;
  report: Report;
  button: string;
  /** Whether the user can send the check-in or check-out. */
  ready: boolean;
  onSend: () => void;
  onRefresh: () => void;
  children: ReactNode;
}

/** The page around a check-in or a check-out: problems with the user's position, the button, and the success. */
export function ReportPage({ area, report, button, ready, onSend, onRefresh, children }: ReportPageProps) {
  const { errorMessage, locate } = area;
  return (
    <Container>
      <ScrollView
        saving={report.sending}
        contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}
        refreshControl={<RefreshControl refreshing={report.sending} onRefresh={onRefresh} />}
      >
        {errorMessage && <StatusCard type="danger" message={errorMessage} onRefresh={locate} />}
        {children}
      </ScrollView>
      <MainButton
        label={button}
        onPress={onSend}
        disabled={!ready || !!report.done || area.isOutdated}
        loading={report.sending}
        containerStyle={{ margin: "m" }}
      />
      <ResultSheet done={report.done} />
    </Container>
  );
}

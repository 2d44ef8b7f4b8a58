import type { ReactNode } from "react";
import { Container } from "../../../components/page/Container";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { ScrollView } from "../../../components/page/ScrollView";
import type { ReadState } from "../../../core/useReads";
import { ApplicationGate } from "./ApplicationGate";
import type { Decision } from "./records";
import { Waiting } from "./Waiting";

interface ApplicationStepsProps<Data> {
  read: ReadState<Data>;
  applicationIn: (reply: NonNullable<Data>) => Decision | undefined;
  onRefresh: () => void;
  children: (application?: Decision) => ReactNode;
}

/**
 * An application on which the administrators decide as a whole. Until they have decided, the page says that the user
 * has to wait.
 */
export const ApplicationSteps = <Data,>({ read, applicationIn, onRefresh, children }: ApplicationStepsProps<Data>) => (
  <Container>
    <ScrollView
      refreshControl={<RefreshControl refreshing={read.isFetching} onRefresh={onRefresh} />}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <ApplicationGate read={read}>
        {(reply) => {
          const application = reply && applicationIn(reply);
          return application?.decision === "waiting" ? <Waiting /> : children(application);
        }}
      </ApplicationGate>
    </ScrollView>
  </Container>
);

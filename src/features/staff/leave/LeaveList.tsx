import { useState } from "react";
import { PagedList } from "../../../components/list/PagedList";
import { Container } from "../../../components/page/Container";
import { FloatingButton } from "../../../components/page/FloatingButton";
import type { ScreenProps } from "../../../components/page/routes";
import { useUser } from "../../../core/user";
import type { LeaveParams } from "../records";
import { LeaveCard } from "./LeaveCard";
import { LeaveFilters } from "./LeaveFilters";
import { type LeaveFilter, leaveList } from "./requests";

const white = { backgroundColor: "white" };

/** The user's requests for leave in one role. */
export default function LeaveList({ route: { params }, navigation }: ScreenProps<LeaveParams>) {
  const { user } = useUser();
  const [filter, setFilter] = useState<LeaveFilter>({});
  return (
    <Container>
      <LeaveFilters
        params={params}
        filter={filter}
        onChange={(part) => setFilter((before) => ({ ...before, ...part }))}
      />
      <PagedList
        query={leaveList(user?.id, params.role, filter)}
        renderItem={({ item }) => (
          <LeaveCard
            leave={item}
            onPress={() => navigation.navigate("employee-leave-form", { ...params, initialData: item })}
          />
        )}
        style={white}
        contentContainerStyle={{ padding: 16, paddingTop: 0, ...white }}
      />
      <FloatingButton
        iconName="add"
        label="Buat Perizinan"
        onPress={() => navigation.navigate("employee-leave-form", params)}
      />
    </Container>
  );
}

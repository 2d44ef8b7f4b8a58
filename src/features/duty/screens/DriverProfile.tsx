import type { ComponentProps } from "react";
import { LatestBlock } from "../../../components/list/LatestBlock";
import { navigate } from "../../../core/navigation";
import { useToday } from "../../../core/today";
import { useUser } from "../../../core/user";
import { dayOf } from "../../../helpers/dates";
import { RoleProfile } from "../../staff";
import { runHistory } from "../requests";
import { RunCard } from "../shuttle/RunCard";

/** A driver's profile, with today's runs. */
export default function DriverProfile(screen: ComponentProps<typeof RoleProfile>) {
  const { user } = useUser();
  const today = useToday();
  return (
    <RoleProfile {...screen}>
      <LatestBlock
        title="Riwayat Antar/Jemput"
        onAll={() => navigate("shuttle_history")}
        query={runHistory(user?.id, dayOf(today))}
        renderItem={(run) => <RunCard run={run} fill="background" />}
        emptyMessage="Belum ada antar/jemput hari ini."
      />
    </RoleProfile>
  );
}

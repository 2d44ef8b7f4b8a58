import { useState } from "react";
import { LatestBlock } from "../../../components/list/LatestBlock";
import { navigate } from "../../../core/navigation";
import { useList } from "../../../core/queries";
import type { StudentRecord } from "../records";
import { pendingPermits } from "../requests";
import { DecisionSheet } from "./DecisionSheet";
import { PermitItem } from "./PermitItem";

/** The first permits that wait for a security officer's decision. */
export function PermitPendingSummary() {
  const { length } = useList(pendingPermits()).data ?? [];
  const [chosen, setChosen] = useState<StudentRecord>();
  return (
    <>
      <LatestBlock
        title={`Permintaan Izin ${length ? `(${length})` : ""}`}
        linkText="Lihat Semua"
        onAll={() => navigate("permit_screen")}
        query={pendingPermits()}
        most={3}
        renderItem={(permit) => <PermitItem data={permit} onPress={setChosen} />}
      />
      <DecisionSheet permit={chosen} setPermit={setChosen} />
    </>
  );
}

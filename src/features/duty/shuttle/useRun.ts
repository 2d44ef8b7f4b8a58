import { useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { showToast } from "../../../core/messages";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import type { AcademicStudent } from "../../students";
import { reportBody } from "../report";
import { newRecord } from "../requests";
import { marked, type Proof, type Roll, rollObstacle, runObstacle } from "./run";
import type { Way } from "./ways";

/** One run of a driver, from the choice of a dormitory until the run is recorded. */
export function useRun(way: Way) {
  const { user } = useUser();
  const navigation = useNavigation();
  const [dormitory, setDormitory] = useState<{ id: number; name: string }>();
  const [stage, setStage] = useState(0);
  const [roll, setRoll] = useState<Roll>(new Map());
  const [count, setCount] = useState<number>();
  const [proof, setProof] = useState<Proof>();
  const leave = useLeave(roll.size > 0 || !!proof);
  const [send, { isLoading }] = useCreate({
    ...newRecord("shuttle"),
    refreshes: ["shuttle_histories"],
    onSuccess: () => {
      if (!leave(navigation.goBack)) showToast(`Data antar jemput ${dormitory?.name} berhasil disimpan`);
    },
  });

  const finish = (proof?: Proof) => {
    const obstacle = runObstacle({ roll, count, dormitory, proof }, way);
    if (obstacle) return showToast(obstacle);
    if (!proof || !navigation.isFocused()) return;
    const report = { status: 1, status_type: way.status, status_remarks: "", photo: proof.photo } as const;
    const { lat, long } = proof;
    const body = { ...reportBody(user, report, dormitory), lat, long, students: [...roll.values()] };
    send({ body });
  };
  const isLast = stage === way.stages.length - 1;
  /** Goes on to the next stage or, after the last one, records the run. */
  const proceed = (proof?: Proof) => (isLast ? finish(proof) : setStage(stage + 1));
  return {
    dormitory,
    choose: setDormitory,
    stage: way.stages[stage],
    /** The label of the button that ends the stage. */
    button: isLast ? "Selesai" : "Lanjutkan",
    isSending: isLoading,
    roll,
    mark: useCallback(
      (student: AcademicStudent, status: string) => setRoll((before) => marked(before, student, status)),
      [],
    ),
    /** Gets the length of the list, which is that of the roll unless the user has searched. */
    onFound: (found: number, search: string) => {
      if (!search) setCount(found);
    },
    endRoll: () => {
      const obstacle = rollObstacle(roll, count);
      if (obstacle) showToast(obstacle);
      else proceed(proof);
    },
    endProof: (given: Proof) => {
      // The same photo keeps its first position. With a new position, another try would record a second run.
      const latest = proof?.photo === given.photo ? proof : given;
      setProof(latest);
      proceed(latest);
    },
  };
}

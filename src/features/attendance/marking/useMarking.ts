import type { AttendanceStatus } from "../../../core/attendance";
import { useMutation } from "../../../core/mutations";
import { queryClient, refresh } from "../../../core/queries";
import { type Call, exchange } from "../../../core/request";
import { useAppSelector } from "../../../core/store";
import { getStudentProfile } from "../../evaluation";
import { markLine } from "../list/markLine";
import { participantsName } from "../participants/requests";
import type { Gate } from "../records";
import { listName } from "../requests";
import { type Marked, markAtGate, markAtGateEvent, markCard, markNumber } from "./requests";

/** Which list a pupil is marked in. */
export interface MarkingParams {
  item?: { id: number | string };
  event_id?: number | string;
  id?: number | string;
  /** "YYYY-MM-DD". */
  selectedDate?: string;
  /** Of an activity that is held every day. */
  isDaily?: boolean;
  eAttendanceURLType?: Gate;
  /** "mahasiswa" for a lecture. */
  type?: string;
}

/** A pupil's number, or what their card says. */
export interface Sign {
  nis?: number | string;
  card?: string;
  status?: AttendanceStatus;
}

interface Callbacks {
  onSuccess: (marked: Marked, sign: Sign) => void;
  /** Without it a toast tells why somebody wasn't marked. */
  onFailure?: (message: string) => void;
}

/** The look-up has told the user already why nobody was found. */
const unfound = { end: "left", message: "" } as const;

/** Marks one pupil after another, and shows them in the lists. */
export function useMarking(params: MarkingParams, { onSuccess, onFailure }: Callbacks) {
  const user = useAppSelector(({ main }) => main.user);
  const device = useAppSelector(({ main }) => main.attendanceUser);
  const { eAttendanceURLType: gate, selectedDate: date, type } = params;
  const id = params.item?.id ?? params.event_id ?? params.id;

  const callOf = async ({ nis, card, status = "present" }: Sign): Promise<Call<Marked> | undefined> => {
    const sign = String(card ?? nis ?? "");
    if (gate === "event") return markAtGateEvent(id, sign, status);
    if (gate) {
      const profile = device && (await getStudentProfile(sign));
      return profile && markAtGate(device, profile, status);
    }
    const list = { event_id: id, date, by_uid: user?.id ?? 0, by_uname: user?.name ?? "" };
    return card ? markCard(list, card, type === "mahasiswa") : markNumber(list, { nis, status });
  };
  const list = listName(id === undefined ? undefined : { id });
  const line = markLine(list, date);
  return useMutation<Marked, { body: Sign }>(
    {
      name: "mark",
      url: "",
      showError: !onFailure,
      onSuccess: (marked, { body }) => onSuccess(marked ?? {}, body),
      onError: onFailure,
      // Without an answer the pupil may be marked all the same.
      onSettled: () => {
        // A first load that is still under way would go on, and a tutor's list would send back what was there before.
        queryClient.cancelQueries({ queryKey: [list], type: "active" }, { silent: true });
        refresh(list, participantsName(id));
      },
    },
    async (_, { body }) => {
      const outcome = await line.inTurn(async () => {
        const call = await callOf(body);
        const outcome = call && (await exchange(call));
        line.answered++;
        line.forget();
        return outcome;
      });
      return outcome ?? unfound;
    },
  );
}

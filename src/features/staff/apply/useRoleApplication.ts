import { useState } from "react";
import { showToast } from "../../../core/messages";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { useUser } from "../../../core/user";
import { useTask } from "../../../core/useTask";
import { getProfessionName } from "../../roles";
import { type ApplicationBody, applicationIn, bodiesOf, decidedPlaces, isEmpty, listsOf } from "./application";
import type { RoleVerification } from "./records";
import { applyForRole, placesOf, type roleVerification } from "./requests";
import { type ChosenPlace, isSamePlace, usePlaceChoice } from "./usePlaceChoice";
import { usePlaces } from "./usePlaces";

/**
 * For the page on which the user applies for a role: their earlier applications, the places that they choose now, and a
 * function that sends these.
 */
export function useRoleApplication(
  role: string,
  call: ReturnType<typeof roleVerification>,
  applications: RoleVerification,
) {
  const { user } = useUser();
  const names = listsOf(role).map(({ name }) => name);
  const [opened, setOpened] = useState<string[]>(names.slice(0, 1));
  const lists = usePlaces(listsOf(role), placesOf, ({ name }) => opened.includes(name));
  const list = lists.find(({ name }) => name === opened.at(-1));

  const application = applicationIn(applications, role, list);
  // Includes the places of the other list, so that the user can't apply for them again.
  const decided = listsOf(role).flatMap((each) => decidedPlaces(applicationIn(applications, role, each)));
  const decisionOn = (place: ChosenPlace) => decided.find(isSamePlace(place));
  const choice = usePlaceChoice();
  const chosen = [...decidedPlaces(application), ...choice.chosen.filter((place) => !decisionOn(place))];

  const leave = useLeave();
  const [send] = useCreate({
    ...applyForRole(role),
    refreshes: [call.name, "schools", "domitories"],
    apart: ({ body }: { body: ApplicationBody }) => body.apply_role,
    onSuccess: () =>
      leave(() => showToast("Verifikasi berhasil dikirim.")) ||
      showToast(`Verifikasi sebagai ${getProfessionName(role)} berhasil dikirim.`),
  });
  const [run, sending] = useTask();
  const submit = () =>
    run(async () => {
      if (!user) return;
      const bodies = bodiesOf({ role, user, chosen, lists });
      const wanted = bodies.filter((body) => names.length === 0 || !isEmpty(body));
      if (wanted.length < bodies.length) showToast("Pilih tujuan verifikasi.");
      await Promise.all(wanted.map((body) => send({ body })));
    });

  return {
    lists,
    list,
    openList: (name: string) => setOpened((before) => [...before, name]),
    application,
    decisionOn,
    chosen,
    choice,
    submit,
    sending,
  };
}

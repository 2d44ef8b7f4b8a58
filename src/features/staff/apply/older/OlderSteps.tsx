import { Tabs } from "../../../../components/page/Tabs";
import { showToast } from "../../../../core/messages";
import { Text } from "../../../../core/theme";
import type { ReadState } from "../../../../core/useReads";
import { ApplicationSteps } from "../ApplicationSteps";
import { countOf } from "../countOf";
import { Introduction } from "../Introduction";
import type { Decision } from "../records";
import { olderPlaces } from "../requests";
import { type ChosenPlace, usePlaceChoice } from "../usePlaceChoice";
import { usePlaces } from "../usePlaces";
import type { OlderForm } from "./forms";
import { PlaceRows } from "./PlaceRows";

export type PlaceLists = ReturnType<typeof usePlaces>;

interface OlderStepsProps<Data> {
  form: OlderForm;
  read: ReadState<Data>;
  applicationIn: (reply: NonNullable<Data>) => Decision | undefined;
  onRefresh: () => void;
  onSend: (chosen: ChosenPlace[], lists: PlaceLists) => void;
  sending: boolean;
}

/** An application for a role on which the administrators decide as a whole, not for each place. */
export function OlderSteps<Data>({ form, onSend, sending, ...steps }: OlderStepsProps<Data>) {
  const { lists: kinds, empty, bodyOf: _, ...texts } = form;
  const lists = usePlaces(kinds, (list) => ({ ...olderPlaces(list), showError: false }));
  const choice = usePlaceChoice();
  const [list, second] = lists;
  const submit = () => (empty && !choice.chosen.length ? showToast(empty) : onSend(choice.chosen, lists));
  return (
    <ApplicationSteps {...steps}>
      {(application) => (
        <Introduction
          {...texts}
          notice={!!second}
          application={application}
          loading={sending || steps.read.isFetching}
          onPress={submit}
        >
          {second && <Text variant="caption">{countOf(choice.chosen, "Sekolah")}</Text>}
          {second ? (
            <Tabs
              tabs={lists.map(({ name, kind, read }) => ({
                name,
                content: <PlaceRows kind={kind} read={read} choice={choice} />,
              }))}
            />
          ) : (
            list && <PlaceRows kind={list.kind} read={list.read} choice={choice} withAll />
          )}
        </Introduction>
      )}
    </ApplicationSteps>
  );
}

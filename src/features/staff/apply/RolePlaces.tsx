import { Tabs } from "../../../components/page/Tabs";
import { countOf } from "./countOf";
import { DecidedCard } from "./PlaceCard";
import { PlaceChoice } from "./PlaceChoice";
import { isSamePlace } from "./usePlaceChoice";
import type { useRoleApplication } from "./useRoleApplication";

type Application = ReturnType<typeof useRoleApplication>;

/** The places at which the user can apply for a role. If the role has two lists of them, each has a tab. */
export function RolePlaces({ role, form }: { role: string; form: Application }) {
  const { lists, chosen, choice, decisionOn } = form;
  const content = ({ kind, read }: Application["lists"][number]) => (
    <PlaceChoice
      read={read}
      color="success"
      caption={countOf(chosen, "Sekolah / Madrasah")}
      isChosen={(place) => chosen.some(isSamePlace({ ...place, kind }))}
      onPress={(place) => choice.toggle({ ...place, kind })}
      onAll={(places, allChosen) =>
        allChosen ? choice.replace([]) : choice.add(places.map((place) => ({ ...place, kind })))
      }
      decided={(place) => {
        const decided = decisionOn({ ...place, kind });
        return decided && <DecidedCard role={role} name={place.name} entry={decided.entry} />;
      }}
    />
  );
  const [first, ...more] = lists;
  if (!first) return null;
  if (!more.length) return content(first);
  return <Tabs tabs={lists.map((list) => ({ name: list.name, content: content(list) }))} onOpen={form.openList} />;
}

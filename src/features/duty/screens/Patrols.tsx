import type { ScreenProps } from "../../../components/page/routes";
import { EntryList } from "../gate/EntryList";
import { entriesOf } from "../gate/requests";
import { patrolTexts } from "../gate/texts";

/** The reports of the security officers' rounds. */
export default function Patrols({ navigation }: ScreenProps) {
  return (
    <EntryList
      query={entriesOf("patrols")}
      textsOf={patrolTexts}
      onOpen={(data) => navigation.navigate("add-security-patrol", data && { data })}
    />
  );
}

import type { ScreenProps } from "../../../components/page/routes";
import { EntryList } from "../gate/EntryList";
import { entriesOf } from "../gate/requests";
import { visitTexts } from "../gate/texts";

/** Who has visited the institution. */
export default function GuestBook({ navigation }: ScreenProps) {
  return (
    <EntryList
      query={entriesOf("visits")}
      textsOf={visitTexts}
      onOpen={(data) => navigation.navigate("add-guest-book", data && { data })}
    />
  );
}

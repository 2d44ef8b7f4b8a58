import { WholeList } from "../../../components/list/WholeList";
import { Divider } from "../../../components/look/Divider";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import { withDashes } from "../../../helpers/text";
import { OpeningRow } from "./OpeningRow";
import { homeroomClasses } from "./requests";

/** The classes that the user looks after. */
export default function ClassList({ navigation }: ScreenProps) {
  return (
    <Container>
      <WholeList
        read={useList(homeroomClasses())}
        keyExtractor={({ class_id, academic_period_id }) => `${class_id} ${academic_period_id}`}
        renderItem={({ item }) => (
          <OpeningRow
            title={item.school_name}
            subtitle={withDashes`Sebagai wali di kelas ${item.class_name}`}
            onPress={() => navigation.navigate("feature", { homeroom: item })}
          />
        )}
        ItemSeparatorComponent={Divider}
        emptyMessage="Anda belum memiliki kelas."
      />
    </Container>
  );
}

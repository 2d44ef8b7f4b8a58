import { PagedList } from "../../../../components/list/PagedList";
import { Container } from "../../../../components/page/Container";
import type { ScreenProps } from "../../../../components/page/routes";
import { loanMerchants } from "../requests";
import { StoreItem } from "../StoreItem";

export default function SelectStore({ navigation }: ScreenProps) {
  return (
    <Container>
      <PagedList
        query={loanMerchants()}
        emptyMessage="Tidak ada merchant"
        renderItem={({ item }) => (
          <StoreItem data={item} onPress={() => navigation.navigate("select_item", { merchant: item })} />
        )}
      />
    </Container>
  );
}

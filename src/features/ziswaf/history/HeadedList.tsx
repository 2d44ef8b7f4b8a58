import { WholeList, type WholeListProps } from "../../../components/list/WholeList";
import { Gap } from "../../../components/look/Gap";
import { Container } from "../../../components/page/Container";
import { Header } from "../../../components/page/Header";
import { goBack } from "../../../core/navigation";

/** A page with a list of payments. If there are none, only the header shows. */
export const HeadedList = <Item,>({ title, ...list }: WholeListProps<Item> & { title: string }) => (
  <Container>
    <Header title={title} onPress={goBack} />
    <WholeList
      noEmptyComponent
      ItemSeparatorComponent={Separator}
      contentContainerStyle={{ paddingVertical: 8 }}
      {...list}
    />
  </Container>
);

const Separator = () => <Gap height={8} />;

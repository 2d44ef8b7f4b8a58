import { Images } from "../../../assets/illustrations/cooperative";
import { WholeList } from "../../../components/list/WholeList";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Text } from "../../../core/theme";
import { contactOfficers } from "../contactOfficers";
import { Share } from "../investments/Share";
import { useInvestments } from "../investments/useInvestments";

export default function InvestmentList({ route }: ScreenProps<{ user?: number } | undefined>) {
  const read = useInvestments(route.params?.user);
  return (
    <Container>
      <WholeList
        read={read}
        keyExtractor={({ product }) => `${product.id}`}
        renderItem={({ item: { product, share } }) => (
          <Row
            withButtons
            left={<Images.investasi color="#1e90ff" />}
            head={<Text variant="caption">{product.business_unit}</Text>}
            title={product.business_type}
            right={<Share share={share} />}
            onPress={() => contactOfficers("Admin")}
          />
        )}
      />
    </Container>
  );
}

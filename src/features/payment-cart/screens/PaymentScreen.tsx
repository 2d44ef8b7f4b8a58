import { Container } from "../../../components/page/Container";
import { Text } from "../../../core/theme";

export default function PaymentScreen() {
  return (
    <Container>
      <Text>PaymentScreen</Text>
    </Container>
  );
}

import { Container } from "../../../components/page/Container";
import { Greeting } from "../entry/Greeting";

export default function Welcome() {
  return (
    <Container>
      <Greeting />
    </Container>
  );
}

import { ScrollView } from "react-native";
import { Accordion } from "../../../components/look/Accordion";
import { Picture } from "../../../components/look/Picture";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { navigate } from "../../../core/navigation";
import { emoneys, ewallets } from "../topups";

const sections = [
  { key: "ewallet", title: "E-Wallet", rows: ewallets },
  { key: "emoney", title: "E-Money", rows: emoneys },
];

/** The e-wallets and cards to which users can add money. */
export default function EwalletList({ route }: ScreenProps<{ emoney?: boolean } | undefined>) {
  return (
    <Container>
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <Accordion
          sections={sections}
          opened={[route.params?.emoney ? "emoney" : "ewallet"]}
          renderRow={(provider) => (
            <Row
              left={<Picture source={provider.image} label="" fit="contain" style={{ width: 36, height: 36 }} />}
              title={provider.name}
              titleVariant="body_1"
              onPress={() => navigate("E-Wallet", { service: provider })}
            />
          )}
        />
      </ScrollView>
    </Container>
  );
}

import { Fragment } from "react";
import { Divider } from "../../../../components/look/Divider";
import { Icons } from "../../../../components/look/Icons";
import { Row } from "../../../../components/look/Row";
import { Container } from "../../../../components/page/Container";
import { ScrollView } from "../../../../components/page/ScrollView";
import { navigate } from "../../../../core/navigation";
import { ways } from "./ways";

/** The ways to pay a deposit outside the application. */
export default function CaraCashin() {
  return (
    <Container>
      <ScrollView>
        {ways.map((item) => (
          <Fragment key={item.id}>
            <Row
              title={item.name}
              titleVariant="body_1"
              right={<Icons.Feather name="chevron-right" size={20} color="gray" />}
              onPress={() => navigate("CaraCashinDet", { item })}
            />
            <Divider />
          </Fragment>
        ))}
      </ScrollView>
    </Container>
  );
}

import { Fragment } from "react";
import { Row } from "../../../../components/base/Row";
import { Container } from "../../../../components/Container";
import { Divider } from "../../../../components/Divider";
import { Icons } from "../../../../components/Icons";
import { ScrollView } from "../../../../components/ScrollView";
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
              right={<Icons.Feather name="chevron-right" size={20} color="silver" />}
              onPress={() => navigate("CaraCashinDet", { item })}
            />
            <Divider />
          </Fragment>
        ))}
      </ScrollView>
    </Container>
  );
}

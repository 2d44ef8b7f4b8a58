import { View } from "react-native";
import { Picture } from "../../../components/look/Picture";
import { Row } from "../../../components/look/Row";
import { BankBadge } from "../BankBadge";
import type { PaymentChannel } from "../records";

interface PaymentItemProps {
  item: PaymentChannel;
  /** What the channel asks for its service. */
  fee?: string;
  onPress: () => void;
}

/** One channel to pay by. */
export const PaymentItem = ({ item, fee, onPress }: PaymentItemProps) => (
  <View style={{ backgroundColor: item.color || "white" }}>
    <Row
      left={
        item.icon ? (
          <Picture source={item.icon} label="" fit="contain" style={{ width: 36, height: 36 }} />
        ) : (
          <BankBadge name={item.value.toUpperCase()} />
        )
      }
      title={item.name}
      titleVariant="body_1"
      lines={[fee]}
      backgroundColor="transparent"
      onPress={onPress}
    />
  </View>
);

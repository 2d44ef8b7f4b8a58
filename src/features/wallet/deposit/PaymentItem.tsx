import { View } from "react-native";
import { Picture } from "../../../components/look/Picture";
import { Row } from "../../../components/look/Row";
import { BankBadge } from "../BankBadge";
import type { PaymentChannel } from "../records";

interface PaymentItemProps {
  item: PaymentChannel;
  /** Names the channel's fee, as `feeLine` does. */
  fee?: string;
  onPress: () => void;
}

/** The row of a channel that the user can choose. */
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

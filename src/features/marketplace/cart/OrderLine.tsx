import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Picture } from "../../../components/look/Picture";
import { Tap } from "../../../components/look/Tap";
import { Box, Text } from "../../../core/theme";
import { StruckPrice } from "../marks";
import { unitPrice } from "../prices";
import type { CartLine } from "../records";

interface OrderLineProps {
  data: CartLine;
  onPress?: () => void;
  /** Stands to the right of the name. */
  aside?: ReactNode;
  /** Stands below the prices. */
  children?: ReactNode;
}

/** A product with its quantity and price, as the cart and the order show it. */
export function OrderLine({ data, onPress, aside, children }: OrderLineProps) {
  const { price, struck } = unitPrice(data);
  const picture = <Picture source={data.thumbnail} label="" style={styles.picture} />;
  const name = (
    <Text variant="bold" numberOfLines={2}>
      {data.name}
    </Text>
  );
  return (
    <Box flexDirection="row" gap="m" paddingVertical="s">
      {onPress ? (
        <Tap onPress={onPress} label={`Foto ${data.name}`}>
          {picture}
        </Tap>
      ) : (
        picture
      )}
      <Box flex={1} gap="xs">
        <Box flexDirection="row" justifyContent="space-between" gap="s">
          <Box flex={1}>{onPress ? <Tap onPress={onPress}>{name}</Tap> : name}</Box>
          {aside}
        </Box>
        <Text variant="caption" color="greyText">
          {`${data.qty} Barang (${data.weight / 1000} kg)`}
        </Text>
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="s">
          <Text variant="bold" color="green">
            {price}
          </Text>
          <StruckPrice price={struck} />
        </Box>
        {children}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ picture: { width: 96, height: 96, borderRadius: 8 } });

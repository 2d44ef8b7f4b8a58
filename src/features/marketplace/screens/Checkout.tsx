/*
 * Shows the chosen products by merchant with what the delivery method needs: an address and
 * couriers for "Ekspedisi", a text field for "Kurir Toko", the seller's address for "Pickup". The
 * products and the method come from the route's parameters, which the cart filled, and not from
 * the store. Notes go the other way: each change of the text is passed to `setNote` with the
 * merchant's id.
 */
import { useState } from "react";
import { TextInput } from "../../../components/form/TextInput";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { Box, inks, Text } from "../../../core/theme";
import { ItemMerchant } from "../cart/ItemMerchant";
import type { DeliveryMethod } from "../cart/MethodDialog";
import { OrderLine } from "../cart/OrderLine";
import { SumsFooter } from "../cart/SumsFooter";
import { setNote } from "../cart/store";
import { AddressChoice } from "../order/AddressChoice";
import { boughtOf, orderSums } from "../order/bought";
import { CourierSheet } from "../order/CourierSheet";
import type { CartLine, MarketAddress, MerchantCart } from "../records";
import { sellerAddress } from "../sample";

/**
 * `dataBuy` alone decides the sums, while `dataCart` supplies the merchants around the chosen
 * lines. Both should come from the same cart, since `boughtOf` matches them by key and a line
 * found in only one of them isn't shown.
 */
interface CheckoutParams {
  dataCart: MerchantCart[];
  dataBuy: CartLine[];
  type: DeliveryMethod;
}

/** The order: what the user has chosen in the cart, and how they want to get it. Nothing takes orders yet. */
export default function Checkout({ route }: ScreenProps<CheckoutParams>) {
  const { dataCart, dataBuy, type } = route.params;
  // Stays undefined until the user picks an address, which only "Ekspedisi" offers. The row for
  // choosing a courier waits for it, so the other methods don't show that row.
  const [address, setAddress] = useState<MarketAddress>();
  // One flag for the whole order: each merchant's row opens the same sheet.
  const [choosesCourier, setChoosesCourier] = useState(false);
  // The total includes the transaction fee of 5,000, which has no row of its own. Shoes for
  // 1,499,000 without a discount come to 1,504,000.
  const { subTotal, discount, shipping, total } = orderSums(dataBuy);
  // The footer gets only rows above 0. The subtotal is set to 0 when there is neither a discount
  // nor shipping, which hides it too and leaves just the total. With a discount of 10,000 on the
  // shoes, the rows are 1,499,000 and 10,000, and the total is 1,494,000.
  const rows = [
    { label: "Sub Total", amount: discount || shipping ? subTotal : 0 },
    { label: "Biaya Pengiriman", amount: shipping, color: "danger" },
    { label: "Potongan Harga", amount: discount, color: "green" },
  ] as const;

  return (
    <Container backgroundColor="background">
      <ScrollView contentContainerStyle={{ paddingTop: 8, gap: 8 }}>
        {type === "Ekspedisi" && <AddressChoice address={address} onChoose={setAddress} />}
        {type === "Kurir Toko" && (
          <Box backgroundColor="white" padding="m">
            <TextInput placeholder="Tempat Pengiriman" bordered />
          </Box>
        )}
        {boughtOf(dataCart, dataBuy).map((merchant) => (
          <ItemMerchant key={merchant.merchant_id} merchant={merchant}>
            {merchant.products.map((line) => (
              <OrderLine key={line.id} data={line} />
            ))}
            <TextInput
              placeholder="Catatan untuk penjual"
              bordered
              onChangeText={(note) => setNote(merchant.merchant_id, note)}
            />
            {address && (
              <Row
                title="Pilih Kurir"
                padding={undefined}
                paddingTop="m"
                right={<Icons.Feather name="chevron-right" size={20} color={inks.greyText} />}
                onPress={() => setChoosesCourier(true)}
              />
            )}
            {type === "Pickup" && <SellerAddress />}
          </ItemMerchant>
        ))}
      </ScrollView>
      <SumsFooter rows={rows.filter(({ amount }) => amount > 0)} total={total} />
      <CourierSheet isVisible={choosesCourier} onDismiss={() => setChoosesCourier(false)} />
    </Container>
  );
}

/**
 * Used further up, which works because `Checkout` looks it up when it renders, after the whole
 * module has run.
 */
const SellerAddress = () => (
  <Box marginTop="m" gap="xs">
    <Text variant="bold" accessibilityRole="header">
      Alamat Penjual
    </Text>
    <Box flexDirection="row" alignItems="center" gap="s">
      <Icons.Ionicons name="location" size={20} color={inks.danger} />
      <Text variant="body_2" flex={1}>
        {sellerAddress}
      </Text>
    </Box>
  </Box>
);

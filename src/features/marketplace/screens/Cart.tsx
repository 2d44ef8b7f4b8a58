/*
 * Lets the user choose lines of the cart and hands them to the order. The state keeps only the
 * keys of the chosen lines; the lines themselves are picked from the store's cart at each render,
 * and the sums and the order's parameters follow from them. Checking out takes two steps: the
 * footer opens the dialog for the delivery method, and the method chosen there opens "Checkout"
 * with the cart, the chosen lines and the method.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { CheckBox } from "../../../components/form/CheckBox";
import { EmptyState } from "../../../components/list/FlatList";
import { Container } from "../../../components/page/Container";
import { navigate } from "../../../core/navigation";
import { CartItem } from "../cart/CartItem";
import { ItemMerchant } from "../cart/ItemMerchant";
import { MethodDialog } from "../cart/MethodDialog";
import { RemovalDialog } from "../cart/RemovalDialog";
import { SumsFooter } from "../cart/SumsFooter";
import { keyOf, useCart } from "../cart/store";
import { lineSums } from "../prices";
import type { CartLine } from "../records";

/** The cart, grouped by merchant. The products that the user chooses go on to the order. */
export default function Cart() {
  const dataCart = useCart();
  // Keys instead of lines, so no outdated copy of a line is kept. A key whose line has left the
  // cart matches nothing and adds nothing to the sums.
  const [chosen, setChosen] = useState<string[]>([]);
  const [choosesMethod, setChoosesMethod] = useState(false);
  // The line stays when the dialog closes: `onDismiss` changes only `open`, so the dialog still
  // receives the line it was showing.
  const [removal, setRemoval] = useState<{ open: boolean; line?: CartLine }>({ open: false });

  const isChosen = (line: CartLine) => chosen.includes(keyOf(line));
  // Serves both a single line and all lines of a merchant.
  const choose = (lines: CartLine[], isChosen: boolean) => {
    const keys = lines.map(keyOf);
    // Takes the given keys out before adding them again, so none appears twice. With "a" chosen,
    // choosing "a" and "b" together gives "a", "b"; unchoosing both leaves neither.
    setChosen((former) => [...former.filter((key) => !keys.includes(key)), ...(isChosen ? keys : [])]);
  };
  // Merchants without products are left out. This also keeps their checkbox from appearing ticked,
  // since `every` is true for an empty list.
  const merchants = dataCart.filter(({ products }) => products.length);
  const dataBuy = dataCart.flatMap(({ products }) => products.filter(isChosen));
  // With nothing chosen, all sums are 0 and the footer gets no `onCheckout`. The shoes and the
  // sambal of the sample cart give 1,499,000 + 30,000 = 1,529,000.
  const { subTotal, discount, total } = lineSums(dataBuy);

  return (
    <Container backgroundColor="background">
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingTop: 8 }}>
        {!merchants.length && <EmptyState />}
        {merchants.map((merchant) => (
          <ItemMerchant
            key={merchant.merchant_id}
            merchant={merchant}
            aside={
              <CheckBox
                label={`Pilih semua dari ${merchant.merchant_name}`}
                value={merchant.products.every(isChosen)}
                onPress={(all) => choose(merchant.products, all)}
              />
            }
          >
            {merchant.products.map((line) => (
              <CartItem
                key={line.id}
                data={line}
                isChosen={isChosen(line)}
                onChoose={(isChosen) => choose([line], isChosen)}
                onRemove={() => setRemoval({ open: true, line })}
              />
            ))}
          </ItemMerchant>
        ))}
      </ScrollView>
      <SumsFooter
        rows={[
          { label: "Sub Total", amount: subTotal },
          { label: "Potongan Harga", amount: discount, color: "green" },
        ]}
        total={total}
        note="# Belum termasuk biaya transaksi dan pengiriman"
        onCheckout={subTotal ? () => setChoosesMethod(true) : undefined}
      />
      <MethodDialog
        isVisible={choosesMethod}
        onDismiss={() => setChoosesMethod(false)}
        onChoose={(type) => navigate("Checkout", { dataCart, dataBuy, type })}
      />
      <RemovalDialog
        isVisible={removal.open}
        line={removal.line}
        onDismiss={() => setRemoval(({ line }) => ({ open: false, line }))}
      />
    </Container>
  );
}

import { useState } from "react";
import { ILZakat } from "../../../assets/icons/asset";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import { ScrollView } from "../../../components/page/ScrollView";
import { navigate } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { toMoney } from "../../../helpers/money";
import { Login } from "../../account";
import { isDemoPayment, pay, showInputPin } from "../../wallet";
import { AmountField } from "../AmountField";
import { payZakat, type ZakatPayment } from "../requests";
import { Choice } from "../zakat/Choice";
import { GoldNotice } from "../zakat/GoldNotice";
import { ModalConfim } from "../zakat/ModalConfim";
import { useZakat } from "../zakat/useZakat";
import { ZakatFields } from "../zakat/ZakatFields";
import { isTyped, meansInGold } from "../zakat/zakat";

/** Works out how much zakat the user has to give, and pays it to an amil, who collects zakat. */
export default function Zakat() {
  const { isLoggedIn } = useUser();
  const { amils, kinds, rate, zakat, change, amount } = useZakat();
  const [amil, setAmil] = useState<{ id: number; name: string }>();
  // The payment that the dialog shows. It is kept, so that the user pays just this even if the form changes.
  const [payment, setPayment] = useState<ZakatPayment>();
  const [confirming, setConfirming] = useState(false);
  const [signingIn, setSigningIn] = useState(false);
  const { kind } = zakat;

  const confirm = (oid: number) => {
    if (isDemoPayment()) return;
    setPayment({ oid, zakat_type: kind, amount });
    setConfirming(true);
  };
  const ask = (confirmed: ZakatPayment) => {
    if (!isLoggedIn) return setSigningIn(true);
    const options = {
      name: `Pembayaran zakat ${toMoney(confirmed.amount)}`,
      done: () => change({ kind }),
      show: () => navigate("success", { text: "Pembayaran zakat berhasil." }),
      refreshes: ["zakat_histories"],
    };
    showInputPin((pin, callback) => pay(payZakat(confirmed, pin, meansInGold(zakat)), options, callback));
  };

  return (
    <Container>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Box alignItems="center">
          <ILZakat />
        </Box>
        <Choice label="Pilih Amil Zakat" read={amils} chosen={amil} onChoose={setAmil} />
        <Choice
          label="Pilih Jenis Zakat"
          read={kinds}
          chosen={kinds.data?.find(({ type }) => type === kind)}
          onChoose={({ type }) => type !== kind && change({ kind: type })}
        />
        <ZakatFields zakat={zakat} change={change} />
        {isTyped(zakat) ? (
          <AmountField label="Nominal Zakat" prefix="Rp " value={amount} onChange={(typed) => change({ typed })} />
        ) : (
          <Box>
            <Text variant="bold">Nominal Zakat</Text>
            <Text variant="title_1">{toMoney(amount)}</Text>
          </Box>
        )}
        {zakat.automatic && <GoldNotice rate={rate} />}
      </ScrollView>
      <Box padding="m">
        <MainButton label="Bayar" disabled={!amil || !kind || !amount} onPress={() => amil && confirm(amil.id)} />
      </Box>
      {payment && (
        <ModalConfim
          isVisible={confirming}
          payment={payment}
          onDissmiss={() => setConfirming(false)}
          onConfirm={() => ask(payment)}
        />
      )}
      <Login show={signingIn} setShow={setSigningIn} />
    </Container>
  );
}

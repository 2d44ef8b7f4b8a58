import { useState } from "react";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { useLeave } from "../../../core/useLeave";
import { onNotLogined, useUser } from "../../../core/user";
import type { DonationCampaign } from "../../../helpers/campaign";
import { Login } from "../../account";
import { isDemoPayment, pay, showInputPin } from "../../wallet";
import { AmountField } from "../AmountField";
import { ButtonMoney } from "../give/ButtonMoney";
import { GivePage } from "../give/GivePage";
import { giftName } from "../give/giftName";
import { DONATION_READS, payDonation } from "../requests";

const amounts = [5000, 10_000, 20_000, 50_000, 100_000, 250_000, 500_000, 750_000, 1_000_000];

interface NominalParams extends Pick<DonationCampaign, "id"> {
  /** Set if the user has come here to support a child ("wali asuh"). It changes nothing. */
  isWaliAsuh?: boolean;
}

/** Makes a donation of any amount to a campaign. */
export default function PayByNominal({ route }: ScreenProps<NominalParams>) {
  const { user } = useUser();
  const [amount, setAmount] = useState(0);
  const [anonymous, setAnonymous] = useState(false);
  const [signingIn, setSigningIn] = useState(false);
  const leave = useLeave();

  const handleSubmit = () => {
    if (isDemoPayment()) return;
    if (!user) return onNotLogined({ customPress: () => leave(() => setSigningIn(true)) });
    if (!amount) return showToast("Pilih nominal donasi");
    const donation = { donation_id: route.params.id, amount, anonymous, name: user.name };
    const options = {
      name: giftName(donation),
      // Empties the field, so that the user doesn't find the same donation again when they come back.
      done: () => setAmount(0),
      show: () => navigate("success", { text: `Pembayaran donasi senilai ${amount} berhasil!` }),
      refreshes: DONATION_READS,
    };
    showInputPin((pin, callback) => pay(payDonation(donation, pin), options, callback));
  };
  return (
    <>
      <GivePage {...{ amount, anonymous, setAnonymous }} onPay={handleSubmit}>
        <Text variant="bold">Pilih Jumlah Uang</Text>
        <Box flexDirection="row" flexWrap="wrap" gap="s" accessibilityRole="radiogroup">
          {amounts.map((value) => (
            <ButtonMoney key={value} value={value} chosen={value === amount} onPress={() => setAmount(value)} />
          ))}
        </Box>
        <AmountField label="Donasi Nominal" value={amount} onChange={setAmount} style={{ fontSize: 24 }} />
      </GivePage>
      <Login show={signingIn} setShow={setSigningIn} onLoggined={() => {}} />
    </>
  );
}

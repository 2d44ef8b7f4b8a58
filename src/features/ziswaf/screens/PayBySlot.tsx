import { useState } from "react";
import type { ScreenProps } from "../../../components/page/routes";
import { navigate } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import type { DonationCampaign } from "../../../helpers/campaign";
import { rupiah, toMoney } from "../../../helpers/money";
import { withDashes } from "../../../helpers/text";
import { Login } from "../../account";
import { isDemoPayment, PIN, pay } from "../../wallet";
import { GivePage } from "../give/GivePage";
import { giftName } from "../give/giftName";
import { SlotCounter } from "../give/SlotCounter";
import { DONATION_READS, type Donation, payDonation } from "../requests";

interface SlotParams extends Pick<DonationCampaign, "id" | "slot_value"> {
  /** Set for a package that supports a child. `text` is the package's name. */
  isWaliAsuh?: boolean;
  text?: string;
}

/** Makes a donation to a campaign that takes them in slots of a fixed price. */
export default function PayBySlot({ route }: ScreenProps<SlotParams>) {
  const { id, slot_value, isWaliAsuh, text } = route.params;
  const { user } = useUser();
  const [count, setCount] = useState(0);
  const [anonymous, setAnonymous] = useState(true);
  // The donation that the user confirms by the PIN. It is fixed then, since an earlier donation that is still on its
  // way empties the page when its reply comes.
  const [gift, setGift] = useState<Donation>();
  const [signingIn, setSigningIn] = useState(false);
  const amount = rupiah(slot_value) * count;

  const start = () => {
    if (isDemoPayment()) return;
    if (user) setGift({ donation_id: id, amount, anonymous, name: user.name });
    else setSigningIn(true);
  };
  const options = {
    name: gift && giftName(gift),
    // Empties the field, so that the user doesn't find the same donation again when they come back.
    done: () => setCount(0),
    show: () => navigate("success", { text: "Pembayaran donasi berhasil!" }),
    refreshes: DONATION_READS,
  };
  return (
    <>
      <GivePage {...{ amount, anonymous, setAnonymous }} disabled={amount <= 0} onPay={start}>
        {isWaliAsuh && (
          <Box backgroundColor="successLighter" borderRadius="s" padding="m">
            <Text variant="title_1">{withDashes`PAKET ${text}`}</Text>
          </Box>
        )}
        <Box alignItems="center" gap="xs">
          <Text variant="bold">{"Masukkan Jumlah Slot "}</Text>
          <Text variant="body_2">
            Satu slot donasi senilai <Text variant="bold">{toMoney(slot_value)}</Text>
          </Text>
        </Box>
        <SlotCounter count={count} setCount={setCount} />
      </GivePage>
      <PIN
        isVisible={!!gift}
        setVisible={() => setGift(undefined)}
        onConfirm={(pin, callback) => gift && pay(payDonation(gift, pin), options, callback)}
      />
      <Login show={signingIn} setShow={setSigningIn} />
    </>
  );
}

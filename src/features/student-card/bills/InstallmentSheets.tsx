import { useState } from "react";
import { ScrollView } from "../../../components/page/ScrollView";
import { RNBottomModal } from "../../../components/window/BottomModal";
import { useLeft } from "../../../components/window/useLeft";
import { showToast } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { isOne } from "../../../core/roles";
import { Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { withDashes } from "../../../helpers/text";
import { firstRefusal } from "../../../helpers/validation";
import { isDemoPayment } from "../../wallet";
import { AmountForm } from "./AmountForm";
import { PinForm } from "./PinForm";
import type { BillLine, InstallmentInquiry } from "./requests";

interface InstallmentSheetsProps {
  /** The pupil's name. On a low screen, the sheet covers the page that shows it. */
  name: string;
  line: BillLine;
  inquiry: InstallmentInquiry;
  onPay: (trx_code: string, amount: number, pin: string) => void;
  /** Called when both sheets have closed. What was typed is gone then. */
  onEnd: () => void;
}

/** Asks how much of a bill the user wants to pay, then for the PIN. */
export function InstallmentSheets({ name, line, inquiry, onPay, onEnd }: InstallmentSheetsProps) {
  const { user, isApproved } = useUser();
  const [step, setStep] = useState<"amount" | "pin" | "end">("amount");
  const [amount, setAmount] = useState(0);
  const end = () => setStep("end");
  const leave = () => step === "end" && onEnd();
  useLeft(end);

  const askPin = (typed: number) => {
    if (isDemoPayment()) return;
    const refusal = firstRefusal([
      [user?.account_status !== "active", "Akun Anda tidak aktif. Silahkan hubungi admin."],
      [!isApproved, "Silahkan Verifikasi Diri terlabih dahulu."],
    ]);
    if (refusal) return showToast(refusal);
    if (isOne(user?.account_pin)) {
      setAmount(typed);
      setStep("pin");
    } else {
      end();
      navigate("Buat PIN");
    }
  };
  const { type_name, period_name, period, year } = line;
  return (
    <>
      <RNBottomModal
        isVisible={step === "amount"}
        onDismiss={end}
        onModalHide={leave}
        height="auto"
        title={withDashes`${type_name} ${period_name} ${period}-${year}`}
      >
        <ScrollView>
          <Text variant="bold" marginBottom="s">
            {name}
          </Text>
          <AmountForm line={line} inquiry={inquiry} onPay={askPin} onSaved={end} />
        </ScrollView>
      </RNBottomModal>
      <RNBottomModal isVisible={step === "pin"} onDismiss={end} onModalHide={leave} height="auto">
        <PinForm
          onPin={(pin) => {
            end();
            onPay(inquiry.trx_code, amount, pin);
          }}
        />
      </RNBottomModal>
    </>
  );
}

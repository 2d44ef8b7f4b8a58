import type { ReactNode } from "react";
import { LineField } from "../../../components/form/LineField";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { MainButton } from "../../../components/look/MainButton";
import { Tap } from "../../../components/look/Tap";
import { FormPage } from "../../../components/page/FormPage";
import { Box, Text } from "../../../core/theme";
import type { StudentAccount } from "../../students";
import type { CardMovement } from "./movements";
import { useCardPayment } from "./useCardPayment";

interface MoneyFormProps {
  movement: CardMovement;
  santri: StudentAccount;
  amount: string;
  setAmount: (amount: string) => void;
  /** Texts below the field, which help to choose the amount. */
  lines: string[];
  /** Loads data again that is missing in `lines`. */
  onRetry?: () => void;
  /** Called if no reply to the payment came, in place of the usual message, which leads to the savings' history. */
  onUnknown?: () => void;
  /** Shown to the left of the button. */
  aside?: ReactNode;
  children?: ReactNode;
}

/** The form to put money on a pupil's card, or to take money off it. */
export function MoneyForm({ movement, santri, amount, setAmount, lines, onRetry, ...props }: MoneyFormProps) {
  const [pay, paying] = useCardPayment(santri, movement, props.onUnknown);
  return (
    <FormPage>
      <Text variant="bigbold">{santri.account_holder}</Text>
      <LineField label={movement.label} number dotted value={amount} setValue={setAmount} />
      <Box gap="xs">
        {lines.map((line) => (
          <Text key={line} variant="caption" color="greyText">
            {line}
          </Text>
        ))}
        {onRetry && (
          <Tap onPress={onRetry} hitSlop={12}>
            <Text variant="smallbold" color="primary">
              Coba Lagi
            </Text>
          </Tap>
        )}
      </Box>
      {props.children}
      <ButtonRow>
        {props.aside}
        <MainButton label={movement.button} height={40} loading={paying} onPress={() => pay(Number(amount))} />
      </ButtonRow>
    </FormPage>
  );
}

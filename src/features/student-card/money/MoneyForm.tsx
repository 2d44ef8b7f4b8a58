import type { ReactNode } from "react";
import { LineField } from "../../../components/form/LineField";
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
  /** Under the field: what helps to choose the amount. */
  lines: string[];
  /** Loads again what the lines couldn't tell. */
  onRetry?: () => void;
  /** After a payment that nobody has answered, in place of the savings' history. */
  onUnknown?: () => void;
  /** Left of the button. */
  aside?: ReactNode;
  children?: ReactNode;
}

/** Puts money on a student's card, or takes it off. */
export function MoneyForm({ movement, santri, amount, setAmount, lines, onRetry, ...props }: MoneyFormProps) {
  const [pay, paying] = useCardPayment(santri, movement, props.onUnknown);
  return (
    <FormPage>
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
      <Box flexDirection="row" gap="s">
        {props.aside}
        <MainButton
          label={movement.button}
          height={40}
          loading={paying}
          onPress={() => pay(Number(amount))}
          containerStyle={{ flex: 1 }}
        />
      </Box>
    </FormPage>
  );
}

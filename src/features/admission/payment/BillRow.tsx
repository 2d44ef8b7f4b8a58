import { type IconName, Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { isOne } from "../../../core/roles";
import { type Color, inks, Text } from "../../../core/theme";
import { toMoney } from "../../../helpers/money";
import { type BillLine, lineAmount } from "../bills";

interface BillRowProps {
  line: BillLine;
  isAlumnus: boolean;
  chosen?: boolean;
  onPress?: () => void;
}

interface Look {
  fill: Color;
  sign: IconName<"Feather">;
  ink: Color;
}
const paid: Look = { fill: "greyLight", sign: "minus-square", ink: "greyText" };
const selected: Look = { fill: "successLighter", sign: "check-square", ink: "successDark" };
const free: Look = { fill: "white", sign: "square", ink: "greyText" };

/** A bill of the re-registration: paid, chosen, or free to be chosen. */
export function BillRow({ line, isAlumnus, chosen = false, onPress }: BillRowProps) {
  const { fill, sign, ink } = line.paid ? paid : chosen ? selected : free;
  const note = line.paid ? "Sudah dibayar" : isOne(line.mandatory) && "Wajib";
  return (
    <Row
      left={<Icons.Feather name={sign} size={22} color={inks[ink]} />}
      title={line.name}
      lines={[toMoney(lineAmount(line, isAlumnus, "list"))]}
      right={
        !!note && (
          <Text variant="smallbold" color={ink}>
            {note}
          </Text>
        )
      }
      flexWrap="wrap"
      backgroundColor={fill}
      borderRadius="s"
      checked={line.paid ? undefined : chosen}
      onPress={onPress}
    />
  );
}

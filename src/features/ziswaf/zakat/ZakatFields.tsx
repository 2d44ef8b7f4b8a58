import { RadioButton } from "../../../components/form/RadioButton";
import { Box } from "../../../core/theme";
import { AmountField } from "../AmountField";
import type { Means, Zakat, ZakatStep } from "./zakat";

type Field = [name: keyof Means, label: string, prefix?: string];

const income: Field[] = [
  ["income", "Pendapatan per bulan", "Rp "],
  ["bonus", "Bonus, THR, lainnya", "Rp "],
];
const wealth: Field[] = [
  ["gold", "Harta Emas (gram)"],
  ["cash", "Uang tunai, tabungan, deposito", "Rp "],
  ["assets", "Nilai kendaraan, rumah, aset lain", "Rp "],
  ["debts", "Jumlah hutang atau cicilan", "Rp "],
];

/** The fields from which the chosen kind of zakat is worked out. */
export function ZakatFields({ zakat, change }: { zakat: Zakat; change: (step: ZakatStep) => void }) {
  const { kind, automatic, means } = zakat;
  const fields = kind === "penghasilan" ? income : kind === "harta" && automatic ? wealth : [];
  return (
    <Box>
      {kind === "harta" && (
        <Box flexDirection="row" accessibilityRole="radiogroup" marginBottom="m">
          <RadioButton title="Hitung Manual" active={!automatic} onPress={() => change({ automatic: false })} />
          <RadioButton title="Hitung Otomatis" active={automatic} onPress={() => change({ automatic: true })} />
        </Box>
      )}
      {fields.map(([name, label, prefix]) => (
        <AmountField
          key={name}
          label={label}
          prefix={prefix}
          value={means[name]}
          onChange={(value) => change({ means: { [name]: value } })}
        />
      ))}
    </Box>
  );
}

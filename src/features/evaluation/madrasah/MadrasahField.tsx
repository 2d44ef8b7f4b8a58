import { RNTextInput } from "../../../components/form/RNTextInput";
import Selecter from "../../../components/form/Selecter";
import { Box, Text } from "../../../core/theme";
import { isPredicate, labelOf, typedNumber } from "./evaluation";

const predicates = [..."ABCDEF"].map((letter) => ({ id: letter, name: letter }));

interface MadrasahFieldProps {
  name: string;
  number: boolean;
  value: string;
  onChange: (value: string) => void;
}

/** One of the fields that the service asks for. */
export function MadrasahField({ name, number, value, onChange }: MadrasahFieldProps) {
  const label = labelOf(name);
  if (isPredicate(name))
    return (
      <Box gap="xs">
        <Text variant="caption" textTransform="uppercase">
          {label} <Text color="danger">*</Text>
        </Text>
        <Selecter
          type="single"
          data={predicates}
          selected={value ? [value] : []}
          onSave={([letter = ""]) => onChange(letter)}
          buttonTitle={value || "Pilih Predikat"}
          modalTitle="Pilih Predikat"
          showSearch={false}
          modalHeight="auto"
        />
      </Box>
    );
  const take = (text: string) => {
    const taken = number ? typedNumber(text) : text;
    if (taken !== undefined) onChange(taken);
  };
  return (
    <RNTextInput
      title={{ label, type: "require" }}
      titleStyle={{ textTransform: "uppercase" }}
      placeholder={`Masukkan ${label}`}
      value={value}
      onChangeText={take}
      keyboardType={number ? "decimal-pad" : "default"}
    />
  );
}

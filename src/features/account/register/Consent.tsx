import { StyleSheet } from "react-native";
import { CheckBox } from "../../../components/form/CheckBox";
import { PressArea } from "../../../components/look/PressArea";
import { Text } from "../../../core/theme";
import { Link } from "../Link";
import { useRegisterForm } from "./form";

export function Consent({ value, onChange }: { value: boolean; onChange: (value: boolean) => void }) {
  const { form } = useRegisterForm();
  return (
    <PressArea disabled={!form.wholeLines} onPress={() => onChange(!value)} style={styles.line}>
      <CheckBox label="Saya Menyetujui Kebijakan Privasi." value={value} onPress={onChange} />
      <Text variant="body_2">Saya Menyetujui</Text>
      <Link label="Kebijakan Privasi." onPress={form.openPolicy} />
    </PressArea>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 } });

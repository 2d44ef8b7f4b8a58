import { useState } from "react";
import { RNTextInput } from "../../../../components/form/RNTextInput";
import { Slider } from "../../../../components/form/Slider";
import { MainButton } from "../../../../components/look/MainButton";
import { FormPage } from "../../../../components/page/FormPage";
import type { ScreenProps } from "../../../../components/page/routes";
import { showToast } from "../../../../core/messages";
import { Box, Text } from "../../../../core/theme";
import { formatRp, rupiah } from "../../../../helpers/money";
import { useMember } from "../../useMember";
import { AkadSelecter } from "../AkadSelecter";
import { MINIMUM_LOAN_VALUE } from "../rules";
import { TenorSelecter } from "../TenorSelecter";
import { useTenor } from "../useTenor";

/** Asks how much cash the member wants to borrow, what for, and for how many months. */
export default function CreateLoan({ navigation }: ScreenProps) {
  const { member } = useMember();
  const { akad, tenor, akadProps, tenorProps } = useTenor();
  const [value, setValue] = useState(MINIMUM_LOAN_VALUE);
  const [purpose, setPurpose] = useState("");
  const left = rupiah(member?.credit_line) - rupiah(member?.credit_usage);

  const next = () => {
    if (!akad) return showToast("Pilih akad pinjaman terlebih dahulu.");
    if (!purpose) return showToast("Isi tujuan pinjaman.");
    navigation.navigate("loan_confirmation", { akad, value, purpose, tenor });
  };
  return (
    <FormPage>
      <AkadSelecter {...akadProps} />
      <Box>
        <Text variant="bold">Jumlah penarikan</Text>
        <Text variant="title_1">{formatRp(value)}</Text>
        <Text variant="caption">{`Jumlah pinjaman minimum adalah ${formatRp(MINIMUM_LOAN_VALUE)}`}</Text>
        <Slider
          label="Jumlah penarikan"
          value={value}
          minimum={MINIMUM_LOAN_VALUE}
          maximum={left}
          step={MINIMUM_LOAN_VALUE}
          onChange={setValue}
          format={formatRp}
        />
        <Text variant="caption">{`Limit penarikan tersisa ${member ? formatRp(left) : "-"}`}</Text>
      </Box>
      <RNTextInput
        label="Tujuan pinjaman"
        titleStyle={{ textTransform: "none" }}
        placeholder="Ceritakan mengapa anda ingin memulai pinjaman ini."
        numberOfLines={4}
        value={purpose}
        onChangeText={setPurpose}
      />
      <TenorSelecter {...tenorProps} />
      <MainButton label="Lanjutkan" onPress={next} />
    </FormPage>
  );
}

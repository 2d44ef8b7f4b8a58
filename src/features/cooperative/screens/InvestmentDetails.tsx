import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { Box, inkFor, Text } from "../../../core/theme";
import { moneyOrDash } from "../../../helpers/money";
import { toSentenceCase } from "../../../helpers/text";
import { contactOfficers } from "../contactOfficers";
import { shareOf } from "../figures";
import { Labelled } from "../Labelled";
import type { CoopInvestment, MemberInvestment } from "../records";

const units: Record<string, string> = { day: "hari", month: "bulan", year: "tahun" };

interface Opened {
  data: CoopInvestment;
  dataUser?: MemberInvestment | false;
}

/** An investment, and the member's share of it. */
export default function InvestmentDetails({ route }: ScreenProps<Opened>) {
  const { data, dataUser } = route.params;
  const { business_unit, branch, business_type, covenant, tenor, tenor_unit = "", value } = data;
  return (
    <FormPage>
      <Box backgroundColor="greyLighter" borderRadius="s" padding="m" gap="m">
        <Labelled label="Unit Bisnis" value={business_unit} />
        {!!branch && <Labelled label="Cabang" value={branch} />}
        <Labelled label="Tipe Investasi" value={business_type} />
        <Labelled label="Akad" value={toSentenceCase(covenant)} />
        <Labelled label="Tenor" value={tenor && `${tenor} ${units[tenor_unit] ?? "abad"}`} />
        <Labelled label="Total Investasi" value={moneyOrDash(value)} />
      </Box>
      <Box backgroundColor="greyLighter" borderRadius="s" padding="m" gap="s">
        <Labelled label="Investasi Anda" value={dataUser ? shareOf(dataUser) : "Belum Ada"} />
        {!dataUser && <Text variant="body_2">Hubungi Pengurus untuk melakukan investasi.</Text>}
      </Box>
      <MainButton
        label="Hubungi Pengurus"
        icon={<Icons.Feather name="message-circle" size={18} color={inkFor("primary")} />}
        onPress={() => contactOfficers("Pengurus")}
      />
    </FormPage>
  );
}

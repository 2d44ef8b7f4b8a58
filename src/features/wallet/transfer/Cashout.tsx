import { LineField } from "../../../components/form/LineField";
import { Icons } from "../../../components/look/Icons";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { navigate } from "../../../core/navigation";
import type { TransferDestination } from "../records";
import { VisitOffice } from "../VisitOffice";
import { TransferForm } from "./TransferForm";

interface CashoutParams {
  dest: TransferDestination;
  /** The title in the header. */
  title?: string;
}

/** Takes money out of the savings, to the destination that the user has chosen before. */
export default function Cashout({ route }: ScreenProps<CashoutParams>) {
  const { dest } = route.params;
  return (
    <Container>
      <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 0 }}>
        <LineField
          label="Tujuan"
          value={dest.name}
          onPress={() => navigate("Pilih Tujuan")}
          icon={<Icons.Feather name="chevron-right" size={20} color="gray" />}
        />
        {dest.type === "cash" ? (
          <VisitOffice title="Lanjutkan Tarik Tunai" name={dest.name} />
        ) : (
          !!dest.value && <TransferForm dest={dest} />
        )}
      </ScrollView>
    </Container>
  );
}

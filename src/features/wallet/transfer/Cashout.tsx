import type { ScreenProps } from "../../../components/base/routes";
import { TextFormInput } from "../../../components/base/TextFormInput";
import { Container } from "../../../components/Container";
import { Icons } from "../../../components/Icons";
import { ScrollView } from "../../../components/ScrollView";
import { navigate } from "../../../core/navigation";
import type { TransferDestination } from "../records";
import { VisitOffice } from "../VisitOffice";
import { TransferForm } from "./TransferForm";

interface CashoutParams {
  dest: TransferDestination;
  /** In the header. */
  title?: string;
}

/** Takes money out of the savings: to the destination that was chosen before. */
export default function Cashout({ route }: ScreenProps<CashoutParams>) {
  const { dest } = route.params;
  return (
    <Container>
      <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 0 }}>
        <TextFormInput
          label="Tujuan"
          value={dest.name}
          onPress={() => navigate("Pilih Tujuan")}
          icon={<Icons.Feather name="chevron-right" size={20} color="silver" />}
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

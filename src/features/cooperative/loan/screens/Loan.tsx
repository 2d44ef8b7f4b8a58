import { ScrollView } from "react-native";
import { Icons } from "../../../../components/look/Icons";
import { MainButton } from "../../../../components/look/MainButton";
import { Container } from "../../../../components/page/Container";
import { Loaded } from "../../../../components/page/Loaded";
import { RefreshControl } from "../../../../components/page/RefreshControl";
import type { ScreenProps } from "../../../../components/page/routes";
import { showToast } from "../../../../core/messages";
import { refresh, useList, useQuery } from "../../../../core/queries";
import { Box, Text, useTheme } from "../../../../core/theme";
import { formatRp, rupiah } from "../../../../helpers/money";
import { useMember } from "../../useMember";
import { DueBills } from "../DueBills";
import { kindOf } from "../LoanCard";
import { LoanSection } from "../LoanSection";
import type { LoanRecord } from "../records";
import { accountQuality, LOAN_READS, loanList } from "../requests";

const qualities: Record<string, "success" | "warning" | "danger"> = {
  Lancar: "success",
  Menunggak: "warning",
  Macet: "danger",
};

const lacksDelivery = ({ trx_type, selfpickup }: LoanRecord) =>
  trx_type === "purchase" && (selfpickup === null || selfpickup === undefined);

/** So many applications may wait at once. */
const MOST_WAITING = 2;

/** What the member may still borrow, and the loans that they have. */
export default function Loan({ navigation }: ScreenProps) {
  const { colors } = useTheme();
  const { read, member } = useMember();
  const options = { enabled: !!member?.cif, loginedOnly: true };
  const running = useList({ ...loanList("loan_pinjaman", member?.cif), ...options });
  const waiting = useList({ ...loanList("loan_waiting", member?.cif), ...options });
  const finished = useList({ ...loanList("loan_riwayat", member?.cif), ...options });
  const { data: quality } = useQuery({ ...accountQuality(), loginedOnly: true });
  const known = !member?.cif || !!waiting.data;
  const line = formatRp(rupiah(member?.credit_line));

  const open = (loan: LoanRecord) =>
    navigation.navigate("detail_loan", { id: loan.id, member_id: loan.member_id, title: kindOf(loan) });
  const apply = (screen: "create_loan" | "select_store") => () => {
    if ((waiting.data?.length ?? 0) < MOST_WAITING) return navigation.navigate(screen);
    showToast("Anda telah mengajukan 2 pinjaman, mohon tunggu hingga pengajuan selesai.");
  };
  return (
    <Container>
      <ScrollView
        contentContainerStyle={{ padding: 16, gap: 16 }}
        refreshControl={<RefreshControl refreshing={read.isFetching} onRefresh={() => refresh(...LOAN_READS)} />}
      >
        <Loaded read={{ ...read, data: member }}>
          {({ credit_line, credit_usage, cif }) => (
            <>
              <Box
                flexDirection="row"
                alignItems="center"
                backgroundColor="primaryLightest"
                borderRadius="s"
                padding="m"
              >
                <Box flex={1}>
                  <Text variant="caption">Sisa limit</Text>
                  <Text variant="title_1">{formatRp(rupiah(credit_line) - rupiah(credit_usage))}</Text>
                  <Text variant="caption">
                    dari <Text variant="smallbold">{line}</Text>
                  </Text>
                </Box>
                <Icons.Feather name="award" size={32} color={colors[qualities[quality?.label ?? ""] ?? "greyDark"]} />
              </Box>
              <DueBills onPay={() => navigation.navigate("list_loan")} />
              {!!cif && (
                <>
                  <LoanSection
                    title="Sedang Berjalan"
                    counted
                    read={running}
                    stateOf={(loan) =>
                      lacksDelivery(loan) ? { text: "Belum Memilih Alamat", color: "danger" } : undefined
                    }
                    onOpen={(loan) =>
                      lacksDelivery(loan) ? navigation.navigate("credit_address", { data: loan }) : open(loan)
                    }
                  />
                  <LoanSection
                    title="Pengajuan Pinjaman/Kredit"
                    read={waiting}
                    stateOf={() => ({ text: "Menunggu", color: "warning" })}
                    onOpen={open}
                  />
                </>
              )}
              <Box backgroundColor="greyLighter" borderRadius="s" padding="m" gap="s">
                <Text variant="bold">Pinjaman Uang</Text>
                <Text variant="body_2">
                  {`Buat permohonan pinjaman uang tunai untuk kebutuhan Anda dengan mudah sampai ${line} dengan biaya rendah khusus anggota.`}
                </Text>
                <MainButton label="Buat Pinjaman" disabled={!known} onPress={apply("create_loan")} />
              </Box>
              <Box backgroundColor="greyLighter" borderRadius="s" padding="m" gap="s">
                <Text variant="bold">Miliki Barang Idaman</Text>
                <Text variant="body_2">
                  {`Ajukan kredit untuk barang impian Anda secara instan dan mudah sampai ${line}`}
                </Text>
                <MainButton label="Kredit Barang" disabled={!known} onPress={apply("select_store")} />
              </Box>
              {!!cif && (
                <LoanSection
                  title="Riwayat Pinjaman/Kredit"
                  read={finished}
                  stateOf={() => ({ text: "Selesai", color: "grey" })}
                  onOpen={open}
                />
              )}
            </>
          )}
        </Loaded>
      </ScrollView>
    </Container>
  );
}

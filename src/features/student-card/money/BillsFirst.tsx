import { CannotDepositDompa } from "../../../assets/illustrations/student";
import { MainButton } from "../../../components/look/MainButton";
import { navigate } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { BRANCH_BILLING_NAME } from "../../../settings/app";

const bills = `Tagihan ${BRANCH_BILLING_NAME} Reguler`;

/** Shows in place of the form to put money on a card, if the school wants its bills to be paid first. */
export const BillsFirst = ({ student }: { student: number }) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="l" padding="m" backgroundColor="white">
    <Box width="60%" aspectRatio={1}>
      <CannotDepositDompa width="100%" height="100%" />
    </Box>
    <Text variant="body_1" textAlign="center">
      {`Tidak dapat melakukan isi Kartu Santri.\nSilahkan melunasi seluruh ${bills}.`}
    </Text>
    <MainButton label={`Bayar ${bills}`} onPress={() => navigate("Dana Pendidikan", { student_id: student })} />
  </Box>
);

import type { ScreenProps } from "../../../components/page/routes";
import { navigate } from "../../../core/navigation";
import { useAppSelector } from "../../../core/store";
import { mutations } from "../requests";
import { AccountHistory } from "./AccountHistory";

/** The movements of the user's savings. */
export default function Mutation(_: ScreenProps<{ account_no?: string } | undefined>) {
  const { user, pesantren } = useAppSelector(({ main }) => main);
  const account = { account_institution: pesantren?.code ?? "", account_no: user?.eva ?? "" };
  return (
    <AccountHistory
      call={(days, page) => mutations({ ...account, ...days }, page)}
      days={30}
      onPress={(data) => navigate("Detail Transaksi", { data })}
    />
  );
}

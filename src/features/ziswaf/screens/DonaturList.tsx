import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import type { DonationCampaign } from "../../../helpers/campaign";
import { DonorRow } from "../campaign/DonorRow";
import { HeadedList } from "../history/HeadedList";
import { donorList } from "../requests";

/** Everybody who has given to a campaign; what its own page has loaded is there at once. */
export default function DonaturList({ route }: ScreenProps<Pick<DonationCampaign, "id">>) {
  const read = useList(donorList(route.params.id));
  return <HeadedList title="Riwayat Donasi" read={read} renderItem={({ item }) => <DonorRow donor={item} />} />;
}

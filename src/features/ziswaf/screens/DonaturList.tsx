import type { ScreenProps } from "../../../components/page/routes";
import { useList } from "../../../core/queries";
import type { DonationCampaign } from "../../../helpers/campaign";
import { DonorRow } from "../campaign/DonorRow";
import { HeadedList } from "../history/HeadedList";
import { donorList } from "../requests";

/** All donors of a campaign. The campaign's own page has loaded them already, so they show at once. */
export default function DonaturList({ route }: ScreenProps<Pick<DonationCampaign, "id">>) {
  const read = useList(donorList(route.params.id));
  return <HeadedList title="Riwayat Donasi" read={read} renderItem={({ item }) => <DonorRow donor={item} />} />;
}

import { useShareArea } from "../../../components/page/shareArea";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { join } from "../../../core/endpoints";
import { useAppSelector } from "../../../core/store";
import type { DonationCampaign } from "../../../helpers/campaign";
import { contacts, donationSite } from "../../../settings/environment";

/** Lets the user share an invitation to a campaign, with its picture. */
export function useInvitation({ id, name }: Pick<DonationCampaign, "id" | "name">) {
  const { app_name } = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const page = donationSite && join(donationSite, `program/detail.html?id=${encodeURIComponent(id)}`);
  return useShareArea(
    `Ayo berdonasi lewat ${app_name}!`,
    undefined,
    `Ayo berdonasi untuk *${name}* dengan ${app_name}! ${page && `Kunjungi ${page} untuk berdonasi sekarang. `}Install ${app_name} di ${contacts.website} agar dapat turut serta dalam #kebaikanbersama #pesantren ${app_name}`,
  );
}

import type { ComponentType } from "react";
import type { DrawingProps } from "../../../assets/drawing";
import { LoketIcons } from "../../../assets/icons/loket";
import { WalletIcons } from "../../../assets/icons/wallet";
import { navigate } from "../../../core/navigation";
import { BRANCH_BILLING_NAME_LOWER, BRANCH_STUDENT_TYPE } from "../../../settings/app";

export interface Tile {
  label: string;
  Icon: ComponentType<DrawingProps>;
  onPress: () => void;
}

const chooser = (emoney: boolean) => () => navigate("Pilih E-Wallet/E-Money", { emoney });

/** Everything that users can buy or pay, in the order of the tiles. */
export const loketProducts: Tile[] = [
  { label: "Pulsa HP", Icon: LoketIcons.pulsa, onPress: () => navigate("Pulsa HP") },
  { label: "Tagihan HP", Icon: LoketIcons.pascabayar, onPress: () => navigate("Tagihan HP") },
  { label: "Listrik", Icon: LoketIcons.listrik, onPress: () => navigate("Listrik") },
  { label: "E-Wallet", Icon: LoketIcons.ewallet, onPress: chooser(false) },
  { label: "Telkom", Icon: LoketIcons.telkom, onPress: () => navigate("Telkom") },
  { label: "BPJS", Icon: LoketIcons.asuransi, onPress: () => navigate("BPJS") },
  { label: "Internet", Icon: LoketIcons.internet, onPress: () => navigate("Internet", { internet: true }) },
  { label: "E-Money", Icon: LoketIcons.emoney, onPress: chooser(true) },
  { label: "PDAM", Icon: LoketIcons.pdam, onPress: () => navigate("PDAM") },
  { label: "Finance", Icon: LoketIcons.finance, onPress: () => navigate("Finance") },
  { label: "PBB", Icon: LoketIcons.pbb, onPress: () => navigate("PBB") },
  { label: "Samsat", Icon: LoketIcons.samsat, onPress: () => navigate("Samsat") },
];

const students = () => navigate("student", { screen: "Santri", params: { isParent: false } });
const donations = () => navigate("donation");

/** Payments to the institution. Donations have their own list, since the application doesn't offer them on iPhones. */
export const institutionProducts: Tile[] = [
  { label: BRANCH_BILLING_NAME_LOWER, Icon: WalletIcons.tarik_circle, onPress: students },
  { label: `Topup ${BRANCH_STUDENT_TYPE}`, Icon: WalletIcons.loket_circle, onPress: students },
];

export const donationProducts = (campaign?: number | string): Tile[] => [
  { label: "Wakaf", Icon: WalletIcons.zis, onPress: donations },
  { label: "Zakat", Icon: WalletIcons.uang_bekal, onPress: donations },
  { label: "Donasi Sosial", Icon: WalletIcons.wallet_donasi, onPress: donations },
  ...(campaign
    ? [
        {
          label: "Donasi Faidana",
          Icon: WalletIcons.wallet_donasi,
          onPress: () => navigate("donation", { screen: "donation_detail", params: { item: { id: campaign } } }),
        },
      ]
    : []),
];

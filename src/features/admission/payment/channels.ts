import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import type { ChannelList, PaymentChannel } from "../../wallet";
import type { BillLine } from "../bills";
import type { Registrant } from "../records";

/** What the family has chosen to pay. */
export interface Purchase {
  student: Registrant;
  bills: BillLine[];
}

export const savings: PaymentChannel = {
  value: BRANCH_APP_DATA.app_name.toLowerCase(),
  name: `Saldo ${BRANCH_APP_DATA.app_name}`,
  channel: "xendit",
  fee: 0,
  fee_type: "fee",
  color: "#E5FFCC",
  displayed: 1,
};

/** The ways to pay: first the user's savings, then the banks that are available now. */
export const channelsOf = ({ banks }: ChannelList): PaymentChannel[] => [
  savings,
  ...(banks?.va ?? []).filter(({ displayed }) => Number(displayed)).map((bank) => ({ ...bank, color: null })),
];

import type { Call } from "../../../core/request";
import type { ChannelList } from "../records";

/** The ways to pay: those to add money to the savings, or those to pay for an admission to the school ("ppdb"). */
export const paymentMethods = (banksChannel: "cashin" | "ppdb"): Call<ChannelList> => ({
  name: "payment_method",
  ...(banksChannel === "cashin"
    ? { endpoint: "endpointSaving", url: "users/eva/cashin/list" }
    : { endpoint: "endpointPPDB", url: "payment/channels" }),
});

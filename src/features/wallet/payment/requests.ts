import type { Call } from "../../../core/request";
import type { ChannelList } from "../records";

/** The ways to pay: those of savings, or those of an admission. */
export const paymentMethods = (banksChannel: "cashin" | "ppdb"): Call<ChannelList> => ({
  name: "payment_method",
  ...(banksChannel === "cashin"
    ? { endpoint: "endpointSaving", url: "users/eva/cashin/list" }
    : { endpoint: "endpointPPDB", url: "payment/channels" }),
});

import type { PageData, User } from "../core/records";
import type { Call } from "../core/request";
import type { CustomerService } from "../settings/app";

export const userStatus = (): Call<Partial<User>> => ({ name: "status", endpoint: "endpointUser", url: "user/status" });

export const customerServices = (): Call<PageData<CustomerService>> => ({
  name: "customer_services",
  endpoint: "endpointAcademics",
  url: "customer/service/list",
});

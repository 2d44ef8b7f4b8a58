import { baseAddress, join } from "../../core/endpoints";
import { emblems } from "../../settings/environment";

/** The address of a company's logo. */
export const emblem = (name: string): string =>
  emblems ? emblems.replace("{name}", name) : join(baseAddress("endpointAssets", "prod"), `pictures/logo-${name}.svg`);

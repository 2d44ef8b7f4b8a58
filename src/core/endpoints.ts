import { developerHost } from "../device/developer";
import { demoAddress, placeSearch, servicesAddress, standInPort } from "../settings/environment";

/** Each service's name in its production address and, if the demo server offers the service, its path there. */
const services = {
  endpointStore: ["store"],
  endpointZiswaf: ["ziswaf", "api/ziswaf"],
  endpointIslam: ["islam", "api/media"],
  endpointAssets: ["assets"],
  endpointSaving: ["saving", "api/savings"],
  endpointGuardian: ["guardian", "api/guardians"],
  endpointBilling: ["billing", "api/billing"],
  endpointUser: ["user", "api/users"],
  endpointGeo: ["geo"],
  endpointAcademics: ["academics", "api/schools"],
  endpointAttendance: ["attendance"],
  endpointLoket: ["loket", "api/ppob"],
  endpointReports: ["reports"],
  // `endpoint` alone means the cooperative's service.
  endpoint: ["cooperative", "api/cooperative"],
  endpointLibrary: ["library"],
  endpointEmployee: ["employee"],
  endpointLMS: ["lms"],
  endpointDormitory: ["dormitory"],
  endpointPPDB: ["ppdb"],
} as const satisfies Record<string, readonly [service: string, demo?: string]>;

export type EndpointKey = keyof typeof services;
export type Mode = "prod" | "dev";

const standIn = () => `http://${developerHost()}:${standInPort}`;

/** The demo server's address. Empty if a release has none. */
const demoServer = () => demoAddress || (servicesAddress ? "" : `${standIn()}/demo`);

/** A service's root address. In demo mode ("dev") those services that the demo server lacks stay on production. */
export function baseAddress(key: EndpointKey, mode: Mode): string {
  const [service, demo] = services[key] as readonly [string, string?];
  if (mode === "dev" && demo && demoServer()) return join(demoServer(), demo);
  return (servicesAddress || `${standIn()}/{service}`).replace("{service}", service);
}

/**
 * The address of the service that finds places by name; empty if the build has none. In development the stand-in
 * services find a few.
 */
export const placeSearchAddress = (): string => placeSearch.address || (servicesAddress ? "" : standIn());

/** Joins an address and a path with exactly one "/" between them. */
export const join = (base: string, path: string): string => `${base.replace(/\/+$/, "")}/${path.replace(/^\/+/, "")}`;

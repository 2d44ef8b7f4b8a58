import { placeAround } from "../../../core/places";
import { useQuery } from "../../../core/queries";
import type { StoredRequest, Village } from "../records";
import type { RegistrationValues } from "./values";

/** The village around the chosen point. A new point has none until its own is found. */
export function useVillage(point: RegistrationValues["point"], stored?: StoredRequest) {
  const { lat = "", long = "" } = point ?? {};
  const found = useQuery<Partial<Village>>({
    ...placeAround(lat, long),
    needsData: true,
    enabled: !!point && !stored,
    showError: false,
  });
  return stored ? { ...found, data: stored } : found;
}

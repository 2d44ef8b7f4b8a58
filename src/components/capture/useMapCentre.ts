import { useEffect, useState } from "react";
import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { showToast } from "../../core/messages";
import { askPermission } from "../../core/permissions";
import type { Point } from "../../core/places";
import { store } from "../../core/store";
import { readPosition } from "../../device/position";

/** The centre of a map: at first the user's position, if they allow that. It is 0, 0 until the position is known. */
export function useMapCentre() {
  const [centre, setCentre] = useState<Point>({ latitude: 0, longitude: 0 });
  useEffect(() => {
    // A place that the user has searched for in the meantime stays.
    const start = (found: Point) => setCentre((now) => (now.latitude || now.longitude ? now : found));
    locate().then(
      (found) => found && start(found),
      (error) => console.warn("The position is unknown.", error),
    );
  }, []);
  return [centre, setCentre] as const;
}

async function locate(): Promise<Point | undefined> {
  const wish = `${store.getState().main.pesantren?.app_name || BRANCH_APP_DATA.app_name} membutuhkan akses lokasi`;
  const allowed = await askPermission("location", {
    title: wish,
    message: `${wish} anda untuk mengetahui jadwal sholat.`,
    buttons: ["Ask Me Later", "Cancel", "OK"],
  });
  if (!allowed) {
    showToast("Tidak bisa mengakses data lokasi.");
    return undefined;
  }
  const { latitude, longitude } = await readPosition(true);
  return { latitude, longitude };
}

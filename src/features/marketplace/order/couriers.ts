import type { CourierOption } from "../records";

/** The couriers' codes. A courier with several services is listed only once. */
export const filterKurir = (options: CourierOption[]): string[] => [...new Set(options.map(({ code }) => code))];

export const deliveryTime = ({ estimation_day }: CourierOption): string =>
  `Paket akan datang dalam ${Number(estimation_day) === 0 ? "24 jam" : `${estimation_day} hari`}`;

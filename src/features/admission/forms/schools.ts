import type { GeoPlace } from "../../../core/appServices";
import { toSentenceCase } from "../../../helpers/text";
import type { StoredSchool } from "../records";

const level = (value: string, label = value) => ({ value, name: toSentenceCase(label, true) });

/** Islamic primary schools count as primary schools. */
export const schoolLevels = [
  ...["ula", "wustha", "ulya", "paud", "tk", "sd"].map((value) => level(value)),
  level("sd", "mi"),
  ...["smp", "mts", "ma", "sma", "smk", "universitas", "mahad_aly", "ponpes"].map((value) => level(value)),
];

export const placeLine = ({ village_name, district_name, city_name, province_name }: StoredSchool): string =>
  toSentenceCase(
    [village_name && `DESA ${village_name}`, district_name && `KECAMATAN ${district_name}`, city_name, province_name]
      .filter(Boolean)
      .join(", "),
  );

/** Where a stored school lies, for as long as its point names no place. */
export const storedPlace = ({
  province_name,
  city_name,
  district_name,
  village_name,
}: StoredSchool): Partial<GeoPlace> => ({
  province_name,
  city_name,
  district_name,
  village_name,
});

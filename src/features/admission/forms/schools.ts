import { toSentenceCase } from "../../../helpers/text";

const level = (value: string, label = value) => ({ value, name: toSentenceCase(label, true) });

/** The levels of schools. "MI", an Islamic primary school, is sent as the primary school "sd". */
export const schoolLevels = [
  ...["ula", "wustha", "ulya", "paud", "tk", "sd"].map((value) => level(value)),
  level("sd", "mi"),
  ...["smp", "mts", "ma", "sma", "smk", "universitas", "mahad_aly", "ponpes"].map((value) => level(value)),
];

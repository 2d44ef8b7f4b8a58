const madrasahLevels = ["ula", "wustha", "ulya", "mahad_aly", "ponpes"];

/** Tells madrasah and pesantren levels from those of general schools. */
export const isMadrasah = (level?: string | null): boolean => madrasahLevels.includes(level ?? "");

const generalLevels = ["daycare", "paud", "tk", "sd", "smp", "mts", "sma", "smk", "ma", "universitas"];

export const isGeneralSchool = (level?: string | null): boolean => generalLevels.includes(level ?? "");

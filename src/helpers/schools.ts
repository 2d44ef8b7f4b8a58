const madrasahLevels = ["ula", "wustha", "ulya", "mahad_aly", "ponpes"];

/** Whether a level of education belongs to an Islamic school (madrasah or pesantren). */
export const isMadrasah = (level?: string | null): boolean => madrasahLevels.includes(level ?? "");

const generalLevels = ["daycare", "paud", "tk", "sd", "smp", "mts", "sma", "smk", "ma", "universitas"];

export const isGeneralSchool = (level?: string | null): boolean => generalLevels.includes(level ?? "");

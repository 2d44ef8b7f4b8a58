type Id = number | string;

interface Field {
  /** Empty until it is filled in. */
  value?: string | number | null;
  type?: string;
}

/** What the service asks of a madrasah's teacher; each key names a field. */
export type MadrasahValues = Record<string, Field | null>;

export interface MadrasahEvaluation {
  id?: Id;
  values?: MadrasahValues | null;
  teacher_notes?: string | null;
  /** Once it was saved. */
  values_in_number?: Id | null;
  values_in_predicate?: string | null;
}

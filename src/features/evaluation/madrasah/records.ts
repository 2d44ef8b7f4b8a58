type Id = number | string;

interface Field {
  /** Empty until it is filled in. */
  value?: string | number | null;
  type?: string;
}

/** The fields that the service wants a teacher to fill in, by their names. */
export type MadrasahValues = Record<string, Field | null>;

export interface MadrasahEvaluation {
  id?: Id;
  values?: MadrasahValues | null;
  teacher_notes?: string | null;
  /** Missing until the evaluation was saved. */
  values_in_number?: Id | null;
  values_in_predicate?: string | null;
}

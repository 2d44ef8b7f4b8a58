/** An exam or a survey that the school publishes for a class. The pupils' guardians answer it. */
export interface Exam {
  id: number;
  exam_name: string;
  /** Shown before the first question. */
  opening_descriptions?: string | null;
  /** The exam can be taken between `date_start` and `date_end`. */
  date_start: string;
  date_end: string;
  exam_questions?: ExamQuestion[] | null;
}

export interface ExamQuestion {
  id: number;
  exam_id: number;
  exam_name: string;
  question: string;
  /** "single_answer", "multiple_answer", "yes_or_no", "open_ended" or "scale". */
  answer_type: string;
  exam_question_options?: ExamQuestionOption[] | null;
  /** How many points a scale has. */
  scale_number?: number | null;
  scale_lower_text?: string | null;
  scale_higher_text?: string | null;
  /** The answers that the user has handed in. Only the history has them. */
  question_answers?: Choice[] | null;
}

export interface ExamQuestionOption {
  id: number;
  option_text: string;
}

/** An option that the user has chosen or, for a question without options, what they have typed or set. */
export interface Choice {
  question_option_id: number | null;
  /** The option's text, the typed text or the point of a scale. */
  answer: string | number;
}

/** A choice as the service gets it. */
export interface QuizAnswer extends Choice {
  user_name?: string;
  survey_id: number;
  survey_name: string;
  question_id: number;
  answer_type: string;
}

/** An exam that the user has handed in. */
export interface QuizHistoryEntry {
  survey_name: string;
  created_on: string;
  survey: Exam;
}

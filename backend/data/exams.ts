import type { Exam, ExamQuestion } from "../../src/features/quiz/records";
import { DAY, now } from "../clock";
import { classes } from "./students";

type Asked = [question: string, answer_type: string, more?: string[] | Partial<ExamQuestion>];

interface Plan {
  name: string;
  opening: string;
  /** When the exam begins and ends, in days from now. */
  window: [start: number, end: number];
  questions: Asked[];
}

const yesOrNo = ["yes", "no"];

/** The exams that the middle school sets for parents. */
const plans: Plan[] = [
  {
    name: "Evaluasi Kegiatan Pesantren",
    opening: "Jawaban Bapak/Ibu membantu kami memperbaiki kegiatan santri. Ujian ini terdiri dari tiga pertanyaan.",
    window: [-1, 7],
    questions: [
      ["Apakah ananda menghubungi rumah setiap minggu?", "yes_or_no", yesOrNo],
      ["Kegiatan apa yang diceritakan ananda di rumah?", "multiple_answer", ["Mengaji", "Olahraga", "Kesenian"]],
      ["Apa yang perlu diperbaiki oleh pesantren?", "open_ended"],
    ],
  },
  {
    name: "Survei Layanan Asrama",
    opening: "Pilih yang paling sesuai dengan pengalaman ananda.",
    window: [-3, 3],
    questions: [
      ["Seberapa sering Bapak/Ibu berkunjung?", "single_answer", ["Setiap minggu", "Setiap bulan", "Setiap semester"]],
      ["Bagaimana kebersihan asrama?", "scale", { scale_number: 5 }],
      ["Seberapa puas Bapak/Ibu dengan katering?", "scale", { scale_number: 10 }],
    ],
  },
  {
    name: "Ujian Akhir Wali Santri",
    opening: "Ujian ini dibuka di akhir semester.",
    window: [14, 21],
    questions: [["Apakah Bapak/Ibu hadir di rapat wali santri?", "yes_or_no", yesOrNo]],
  },
];

const inDays = (days: number) => now(days * DAY);

function questionOf(exam: Exam, number: number, [question, answer_type, more = {}]: Asked): ExamQuestion {
  const id = exam.id * 10 + number;
  const options = Array.isArray(more) ? more : [];
  return {
    id,
    exam_id: exam.id,
    exam_name: exam.exam_name,
    question,
    answer_type,
    exam_question_options: options.map((option_text, index) => ({ id: id * 10 + index, option_text })),
    scale_number: null,
    scale_lower_text: "Buruk",
    scale_higher_text: "Baik",
    ...(!Array.isArray(more) && more),
  };
}

export const exams = () =>
  plans.map(({ name, opening, window: [start, end], questions }, index) => {
    const exam: Exam = {
      id: index + 1,
      exam_name: name,
      opening_descriptions: opening,
      date_start: inDays(start),
      date_end: inDays(end),
    };
    return {
      ...exam,
      classes: classes.filter(({ school_id }) => school_id === 2).map(({ id }) => id),
      exam_questions: questions.map((asked, place) => questionOf(exam, place + 1, asked)),
    };
  });

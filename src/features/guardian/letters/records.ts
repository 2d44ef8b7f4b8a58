/** A letter from a guardian to the school. */
export interface MailRecord {
  id: number | string;
  date?: string;
  code?: string;
  regarding?: string;
  recipient_name?: string;
  sender_name?: string;
  sender_organization?: string;
  extension?: { student_name?: string; permit_type?: string } | null;
  /** Addresses of documents and photos. */
  attachment_file?: { attachment_files?: string[] | null } | null;
}

/** What a guardian fills in to write a letter. */
export interface Letter {
  regarding: string;
  permit_type?: string;
  /** Addresses of documents and photos. */
  attachment_file: string[];
}

/** The reasons for which a letter can ask leave. */
export const permits = [
  { name: "Sakit", value: "sick" },
  { name: "Ijin", value: "excuse" },
];

/** The letters that were sent up to this day, written as "YYYY-MM-DD". */
export const sentUntil = (letters: MailRecord[], day: string) =>
  letters.filter(({ date }) => String(date ?? "").slice(0, 10) <= day);

import type { PageData } from "../../../core/records";
import { type Call, path } from "../../../core/request";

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

/** What a letter asks for. */
export const permits = [
  { name: "Sakit", value: "sick" },
  { name: "Ijin", value: "excuse" },
];

const mail = { endpoint: "endpointAcademics", url: "administration/mail" } as const;

export const mailList = (student: number): Call<PageData<MailRecord>> => ({
  ...mail,
  name: "mail_list",
  url: path`administration/mail?pagination=false&student_id=${student}`,
});

export const sendMail = (): Call<MailRecord> => ({ ...mail, name: "send_mail", method: "post" });

/** Those sent up to a day, "YYYY-MM-DD". */
export const sentUntil = (letters: MailRecord[], day: string) =>
  letters.filter(({ date = "" }) => date.slice(0, 10) <= day);

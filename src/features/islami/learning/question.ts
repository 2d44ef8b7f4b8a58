import type { User } from "../../../core/records";
import type { ExpertQuestion } from "../records";
import type { Question } from "../requests";

/** Nobody else may change a question. */
export const isAsker = ({ inquirer_id }: ExpertQuestion, user?: User): boolean =>
  !!user && String(inquirer_id) === String(user.id);

export const isAnswered = ({ status }: ExpertQuestion): boolean => status === "answered";

/** Whether a question reads as it was sent. */
export const reads = ({ title, description }: ExpertQuestion, sent: Question): boolean =>
  title === sent.title && description === sent.description;

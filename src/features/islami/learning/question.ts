import type { User } from "../../../core/records";
import type { ExpertQuestion } from "../records";

/** Whether the user has asked the question. Nobody else may change it. */
export const isAsker = ({ inquirer_id }: ExpertQuestion, user?: User): boolean =>
  !!user && String(inquirer_id) === String(user.id);

export const isAnswered = ({ status }: ExpertQuestion): boolean => status === "answered";

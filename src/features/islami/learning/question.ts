import type { User } from "../../../core/records";
import type { ExpertQuestion } from "../records";

/** Nobody else may change a question. */
export const isAsker = ({ inquirer_id }: ExpertQuestion, user?: User): boolean =>
  !!user && String(inquirer_id) === String(user.id);

export const isAnswered = ({ status }: ExpertQuestion): boolean => status === "answered";

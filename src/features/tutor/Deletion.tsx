import { DeletionQuestion } from "../../components/window/DeletionQuestion";
import { refresh } from "../../core/queries";
import { useRemove } from "../../core/useRemove";
import { changeCompetence, type ProgramClass, type ProgramCompetence, programCompetences } from "./requests";

interface DeletionProps {
  room: ProgramClass;
  competence: ProgramCompetence;
  onClose: () => void;
}

/** Asks before a competence is deleted. */
export function Deletion({ room, competence, onClose }: DeletionProps) {
  const [send, { isLoading }] = useRemove({
    ...changeCompetence(room, competence, "delete"),
    onSuccess: onClose,
    onSettled: () => refresh(programCompetences(room).name),
  });
  return (
    <DeletionQuestion
      question="Hapus Kompetensi Berikut ?"
      about={[["", competence.title]]}
      loading={isLoading}
      onYes={() => send()}
      onBack={onClose}
    />
  );
}

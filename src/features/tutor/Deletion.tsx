import { Answers } from "../../components/window/Answers";
import { refresh } from "../../core/queries";
import { Text } from "../../core/theme";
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
    <>
      <Text variant="body_2" textAlign="center">
        Hapus Kompetensi Berikut ?
      </Text>
      <Text variant="bold" textAlign="center" marginVertical="s">
        {competence.title}
      </Text>
      <Answers label="Hapus" color="danger" loading={isLoading} onPress={() => send()} onBack={onClose} />
    </>
  );
}

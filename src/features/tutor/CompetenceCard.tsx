import { Icons } from "../../components/look/Icons";
import { Tap } from "../../components/look/Tap";
import { Box, inks, Text } from "../../core/theme";
import { formatDateTime } from "../../helpers/dates";
import { withDashes } from "../../helpers/text";
import type { ProgramCompetence } from "./requests";

interface CompetenceCardProps {
  competence: ProgramCompetence;
  onEdit: () => void;
  onDelete: () => void;
}

/** A competence that a programme teaches, with the names of its author and of the last person who changed it. */
export function CompetenceCard({ competence, onEdit, onDelete }: CompetenceCardProps) {
  const { title, creator, update_logs } = competence;
  const logs = update_logs ?? [];
  const last = logs.length > 1 ? logs.at(-1) : undefined;
  return (
    <Box flexDirection="row" backgroundColor="white" borderRadius="s">
      <Tap onPress={onEdit} style={{ flex: 1, padding: 16 }}>
        <Text variant="bold">{title}</Text>
        {creator && <Text variant="caption">{withDashes`Dibuat Oleh - ${creator.name}`}</Text>}
        {last && (
          <>
            <Text variant="caption">{withDashes`${last.status === "create" ? "Dibuat" : "Diedit"} oleh ${last.by}`}</Text>
            <Text variant="caption">{formatDateTime(last.on, "DD MMMM YYYY HH.mm")}</Text>
          </>
        )}
      </Tap>
      <Box padding="m">
        <Icons.Feather
          name="trash-2"
          size={20}
          color={inks.danger}
          label={withDashes`Hapus ${title}`}
          onPress={onDelete}
        />
      </Box>
    </Box>
  );
}

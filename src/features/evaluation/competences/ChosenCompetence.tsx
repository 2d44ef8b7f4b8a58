import { SwipeRow } from "../../../components/list/SwipeRow";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Box, inks } from "../../../core/theme";
import { TypeDot } from "./CompetenceFilter";
import type { Competence } from "./types";

/** A competence that was chosen. The user removes it by sweeping it to the left, or with the cross. */
export function ChosenCompetence({ entry, onRemove }: { entry: Competence; onRemove?: () => void }) {
  const card = (
    <Row
      title={entry.title}
      titleVariant="body_2"
      minHeight={42}
      padding="s"
      right={
        <>
          <TypeDot type={entry.type} />
          {onRemove && (
            <Icons.Feather name="x" size={20} color={inks.danger} label={`Hapus ${entry.title}`} onPress={onRemove} />
          )}
        </>
      }
    />
  );
  return (
    <Box borderWidth={1} borderColor="greyLight" borderRadius="s" overflow="hidden">
      {onRemove ? <SwipeRow onOpen={onRemove}>{card}</SwipeRow> : card}
    </Box>
  );
}

import { Box, type Color, Text } from "../../../core/theme";
import { LogLine } from "../LogLine";
import type { ShuttleRun } from "../records";
import { runTexts } from "./history";

export function RunCard({ run, fill = "white" }: { run: ShuttleRun; fill?: Color }) {
  const { title, served } = runTexts(run);
  return (
    <Box padding="m" gap="xs" borderRadius="s" backgroundColor={fill}>
      {!!title && <Text variant="subtitle_2">{title}</Text>}
      <LogLine text={served} entry={run} />
      {!!run.staff_name && <Text variant="caption">{`Dibuat oleh ${run.staff_name}`}</Text>}
    </Box>
  );
}

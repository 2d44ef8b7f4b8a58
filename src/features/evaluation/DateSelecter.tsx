import { useState } from "react";
import { DatePicker } from "../../components/form/DatePicker";
import { Tap } from "../../components/look/Tap";
import { Box, Text } from "../../core/theme";
import { formatDateTime } from "../../helpers/dates";

interface Span {
  start: Date;
  end: Date;
}
const ends = { start: "Dari", end: "Sampai" };

interface DateSelecterProps {
  selected: Span;
  setSelected: (span: Span) => void;
  title?: string;
}

/** Chooses when something begins and ends. */
export function DateSelecter({ selected, setSelected, title = "Waktu Mengajar" }: DateSelecterProps) {
  const [picked, setPicked] = useState<keyof Span>();
  return (
    <Box gap="xs">
      <Text variant="caption">{title}</Text>
      <Box flexDirection="row" minHeight={50} borderRadius="s" backgroundColor="white">
        {(["start", "end"] as const).map((end) => (
          <Tap key={end} onPress={() => setPicked(end)} style={{ flex: 1, padding: 8 }}>
            <Text variant="caption">{ends[end]}</Text>
            <Text variant="body_2">{formatDateTime(selected[end], "ddd DD MMM, HH:mm")}</Text>
          </Tap>
        ))}
      </Box>
      {picked && (
        <DatePicker
          key={picked}
          show
          datet={selected[picked]}
          onCancel={() => setPicked(undefined)}
          onSubmit={(date) => {
            setSelected({ ...selected, [picked]: date });
            setPicked(undefined);
          }}
        />
      )}
    </Box>
  );
}

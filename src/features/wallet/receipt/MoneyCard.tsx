import type { ReactNode } from "react";
import { CopyIcon } from "../../../components/look/CopyIcon";
import { Box, Text } from "../../../core/theme";
import { withDashes } from "../../../helpers/text";

interface MoneyLine {
  /** The small text above `text`. */
  label?: string;
  text?: string;
  large?: boolean;
  /** Stands before `text`, for example a bank's logo. */
  left?: ReactNode;
  /** Adds an icon that copies `value`, or else `text`. `label` says in the message after a tap what was copied. */
  copy?: { value?: string | number; label: string };
}

/** An invoice or a report of a payment: numbers and amounts, which can be copied into a bank's application. */
export const MoneyCard = ({ code, lines }: { code?: string; lines: MoneyLine[] }) => (
  <Box borderWidth={1} borderColor="grey" borderRadius="s" backgroundColor="white" overflow="hidden">
    {code !== undefined && (
      <Box padding="m" backgroundColor="greyLight">
        <Text variant="bold">{withDashes`Invoice #${code}`}</Text>
      </Box>
    )}
    <Box padding="m" gap="m">
      {lines.map(({ label, text = "", large, left, copy }) => (
        <Box key={`${label} ${copy?.label}`}>
          {label && <Text variant="caption">{label}</Text>}
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s">
            {left}
            <Text variant={large ? "title_1" : "bold"} selectable flexShrink={1}>
              {text}
            </Text>
            {copy && <CopyIcon value={copy.value ?? text} label={copy.label} size={large ? 22 : 18} />}
          </Box>
        </Box>
      ))}
    </Box>
  </Box>
);

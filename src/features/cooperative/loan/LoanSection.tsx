import { Loaded } from "../../../components/page/Loaded";
import type { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { type CardState, LoanCard } from "./LoanCard";
import type { LoanRecord } from "./records";

interface LoanSectionProps {
  title: string;
  read: ReturnType<typeof useList<LoanRecord>>;
  stateOf: (loan: LoanRecord) => CardState;
  onOpen: (loan: LoanRecord) => void;
  counted?: boolean;
}

/** The loans that stand alike; nothing without any. */
export const LoanSection = ({ title, read, stateOf, onOpen, counted }: LoanSectionProps) => (
  <Loaded read={read}>
    {(loans) =>
      loans.length > 0 && (
        <Box gap="s">
          <Text variant="title_2">{counted ? `${title} (${loans.length})` : title}</Text>
          {loans.map((loan) => (
            <LoanCard key={loan.id} loan={loan} state={stateOf(loan)} onPress={() => onOpen(loan)} />
          ))}
        </Box>
      )
    }
  </Loaded>
);

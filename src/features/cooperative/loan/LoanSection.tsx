import { ScrollView } from "react-native";
import { Rows } from "../../../components/list/Rows";
import { Loaded } from "../../../components/page/Loaded";
import type { useList } from "../../../core/queries";
import { useColumn } from "../../../core/screen";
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

/** What the page leaves free at both sides. */
const MARGIN = 16;
const GAP = 8;
/** So much room is left to the next card. */
const NEXT = 50;

/** The loans that stand alike, pushed aside one by one; nothing without any. */
export function LoanSection({ title, read, stateOf, onOpen, counted }: LoanSectionProps) {
  const room = useColumn().width - 2 * MARGIN;
  return (
    <Loaded read={read}>
      {(loans) => {
        if (!loans.length) return null;
        const width = loans.length > 1 ? room - NEXT : room;
        return (
          <Box gap="s">
            <Text variant="title_2">{counted ? `${title} (${loans.length})` : title}</Text>
            <ScrollView
              horizontal
              // Browsers stop at each card by the one, phones by the other.
              pagingEnabled
              snapToInterval={width + GAP}
              decelerationRate="fast"
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={{ gap: GAP }}
            >
              <Rows of={loans}>
                {(loan) => (
                  <Box width={width}>
                    <LoanCard loan={loan} state={stateOf(loan)} onPress={() => onOpen(loan)} />
                  </Box>
                )}
              </Rows>
            </ScrollView>
          </Box>
        );
      }}
    </Loaded>
  );
}

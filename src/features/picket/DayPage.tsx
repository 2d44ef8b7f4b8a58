import type { ReactNode } from "react";
import { SearchDate } from "../../components/form/SearchDate";
import { Container } from "../../components/page/Container";
import { Box } from "../../core/theme";

interface DayPageProps {
  day: Date;
  setDay: (day: Date) => void;
  /** Another filter for the list, below the day. */
  filter?: ReactNode;
  children: ReactNode;
}

/** A page with a list for one day. The user chooses the day above the list. */
export const DayPage = ({ day, setDay, filter, children }: DayPageProps) => (
  <Container backgroundColor="background">
    <Box padding="m" gap="m" alignItems="flex-start" backgroundColor="white">
      <SearchDate
        variant="onlyStart"
        placeholder={{ start: "Pilih tanggal" }}
        customDateFormat="dddd, DD MMMM YYYY"
        initialDate={{ start: day }}
        onSearch={({ start }) => setDay(start)}
        bordered
        containerStyle={{ alignSelf: "stretch" }}
      />
      {filter}
    </Box>
    {children}
  </Container>
);

import type { ReactNode } from "react";
import { SearchDate } from "../../components/form/SearchDate";
import { Container } from "../../components/page/Container";
import { Box } from "../../core/theme";

interface DayPageProps {
  day: Date;
  setDay: (day: Date) => void;
  /** What else narrows the list down. */
  filter?: ReactNode;
  children: ReactNode;
}

/** A list of what is held on a day, which is chosen over it. */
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

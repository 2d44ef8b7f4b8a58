import { useState } from "react";
import { type DateRange, SearchDate } from "../../../components/form/SearchDate";
import { WholeList } from "../../../components/list/WholeList";
import { Container } from "../../../components/page/Container";
import { useList } from "../../../core/queries";
import { Box } from "../../../core/theme";
import { useFromToday } from "../../../core/today";
import { weekBefore } from "../../../helpers/weeks";
import type { StudentRecord } from "../records";
import { permitsWritten } from "../requests";
import { DecisionSheet } from "./DecisionSheet";
import { PermitItem } from "./PermitItem";

const white = { backgroundColor: "white" };

/**
 * All permits that were written on the chosen days. A security officer can decide on each, and change an earlier
 * decision.
 */
export default function PermitScreen() {
  const [range, setRange] = useFromToday<DateRange>(weekBefore);
  const [chosen, setChosen] = useState<StudentRecord>();
  return (
    <Container>
      <Box margin="m" borderRadius="xs" borderWidth={1} borderColor="greyLight">
        <SearchDate initialDate={range} onSearch={setRange} />
      </Box>
      <WholeList
        read={useList(permitsWritten(range))}
        emptyMessage="Tidak Ada Data"
        renderItem={({ item }) => <PermitItem data={item} onPress={setChosen} />}
        style={white}
        contentContainerStyle={{ padding: 16, paddingTop: 0, ...white }}
      />
      <DecisionSheet permit={chosen} setPermit={setChosen} />
    </Container>
  );
}

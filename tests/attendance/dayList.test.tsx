import { screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ServiceError } from "../../src/core/reads";
import { DayList, type EntryRead } from "../../src/features/attendance/day/DayList";
import { renderScreen } from "../render";

const read: EntryRead = { data: undefined, isFetching: false, isFetched: true, error: null, refetch: jest.fn() };
const lessons = { ...read, data: [{ id: 1, subject: "Matematika" }] };

test.each([
  ["the other list still loads", { isFetched: false, isFetching: true }, false],
  ["the other list failed", { error: new ServiceError("") }, true],
  ["the other list is tried again", { isFetching: true }, true],
  ["the other list has come", { data: [] }, true],
])("the rows of a day while %s", (_, other, there) => {
  renderScreen(
    <DayList reads={[lessons, { ...read, ...other }]} day={new Date()} row={({ subject }) => <Text>{subject}</Text>} />,
  );
  expect(!!screen.queryByText("Matematika")).toBe(there);
  expect(!!screen.queryByText("Coba Lagi")).toBe("error" in other);
  screen.unmount();
});

import { Accordion } from "../../../components/look/Accordion";
import { Row } from "../../../components/look/Row";
import { Failed } from "../../../components/page/Failed";
import { useList } from "../../../core/queries";
import { Text } from "../../../core/theme";
import { type Named, schoolList } from "../../students";

const whole = { limit: 100, page: 0, pagination: false, search: "" };

interface SchoolChoiceProps {
  school?: Named;
  choose: (school: Named) => void;
}

/** Asks for the pupil's school, at an institution whose schools may give two pupils the same number. */
export function SchoolChoice({ school, choose }: SchoolChoiceProps) {
  const { data, error, refetch } = useList({ ...schoolList(), params: whole, showError: false });
  return (
    <>
      <Text variant="bold">Pilih Sekolah</Text>
      {error && !data ? (
        <Failed onRetry={refetch} error={error} />
      ) : (
        <Accordion
          // A choice changes the key, which closes the list.
          key={school?.id}
          sections={[{ key: "schools", title: school?.name ?? "Pilih Sekolah", rows: data ?? [] }]}
          renderRow={(row) => (
            <Row title={row.name} checked={row.id === school?.id} single onPress={() => choose(row)} />
          )}
        />
      )}
    </>
  );
}

import { Container } from "../../../components/page/Container";
import { Tabs } from "../../../components/page/Tabs";
import { List } from "../directory/List";
import { Requests } from "../directory/Requests";

const tabs = [
  { name: "Cari Alumni", content: <List /> },
  { name: "Daftar Kontak", content: <Requests /> },
];

/** The directory of the alumni, and the user's own contacts among them. */
export default function Alumni() {
  return (
    <Container>
      <Tabs tabs={tabs} />
    </Container>
  );
}

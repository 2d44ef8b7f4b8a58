import { Container } from "../../../components/page/Container";
import { FileView } from "../../../components/page/FileView";
import type { ScreenProps } from "../../../components/page/routes";

/** Shows a PDF file: a book of the library, or a file that is attached to a record. */
export default ({ route }: ScreenProps<{ pdf: string }>) => (
  <Container>
    <FileView address={route.params.pdf} />
  </Container>
);

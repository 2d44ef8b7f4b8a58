import { Container } from "../../../components/page/Container";
import { FileView } from "../../../components/page/FileView";
import type { ScreenProps } from "../../../components/page/routes";
import { useWayBack, type Visit } from "../attachments";

interface BookParams extends Visit {
  /** The address of a PDF file. */
  pdf: string;
}

/** Reads a book of the library, or what is attached to a record. */
export default function DetailBuku({ route }: ScreenProps<BookParams>) {
  useWayBack(route.params);
  return (
    <Container>
      <FileView address={route.params.pdf} />
    </Container>
  );
}

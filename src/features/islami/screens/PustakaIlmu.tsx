import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { BookRow } from "../learning/BookRow";
import { Feed } from "../learning/Feed";
import { bookList } from "../requests";

/** The library's books, which users can read without signing in. */
export default ({ navigation }: ScreenProps) => (
  <Container backgroundColor="background">
    <Feed
      list={bookList()}
      placeholder="Cari buku disini"
      renderItem={({ item: book }) => (
        <BookRow book={book} onPress={() => navigation.navigate("DetailBuku", { pdf: book.file })} />
      )}
    />
  </Container>
);

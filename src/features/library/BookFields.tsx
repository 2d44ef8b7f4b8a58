import { useState } from "react";
import type { UseFormReturn } from "react-hook-form";
import { FormInput } from "../../components/form/FormInput";
import { useDebouncedText } from "../../components/form/useDebouncedText";
import { TextPlaceholder } from "../../components/look/TextPlaceholder";
import { Loaded } from "../../components/page/Loaded";
import { useList } from "../../core/queries";
import type { ReadState } from "../../core/useReads";
import { plainText } from "../../helpers/typed";
import type { LoanValues } from "./loan";
import type { BookDetails } from "./records";
import { bookList } from "./requests";

interface BookFieldsProps {
  form: UseFormReturn<LoanValues>;
  /** The details of the chosen book. */
  book: ReadState<BookDetails>;
}

/** Makes texts of all values, since the service may send a title such as "1984" as a number. */
const option = (text: string, value: string | number = text) => ({ name: String(text ?? "-"), value: String(value) });

const nothing = <TextPlaceholder text="Data tidak ditemukan." />;

/** Asks for a book and for one of its copies. */
export function BookFields({ form: { control, watch, resetField }, book }: BookFieldsProps) {
  const [search, setSearch] = useState("");
  const [typed, type] = useDebouncedText("", { onSearch: setSearch, pause: 1000 });
  const list = useList({ ...bookList(search), keepPreviousData: true, showError: false });
  return (
    <>
      <FormInput.Option
        control={control}
        name="book_id"
        label="Buku yang dipinjam"
        required={false}
        options={(list.data ?? []).map(({ id, title }) => option(title, id))}
        valueRemark={book.data?.title}
        enableSearch
        onSearchChange={type}
        onSelect={() => resetField("archive_no")}
        // The service is only asked when the librarian has paused typing.
        read={{ ...list, isFetching: list.isFetching || plainText(typed) !== search }}
        whenEmpty={nothing}
      />
      {!!watch("book_id") && (
        <Loaded<BookDetails> read={book}>
          {({ archives }) => (
            <FormInput.Option
              control={control}
              name="archive_no"
              label="Arsip Buku"
              required={false}
              options={(archives ?? []).map(({ archive_no }) => option(archive_no))}
              whenEmpty={nothing}
            />
          )}
        </Loaded>
      )}
    </>
  );
}

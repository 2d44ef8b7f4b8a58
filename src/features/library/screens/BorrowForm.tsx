import { useForm } from "react-hook-form";
import { FormInput } from "../../../components/form/FormInput";
import { type FormRow, RecordForm } from "../../../components/form/RecordForm";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import { Loading } from "../../../components/page/Loading";
import type { ScreenProps } from "../../../components/page/routes";
import { useQuery } from "../../../core/queries";
import { Box, inkFor } from "../../../core/theme";
import { useDated } from "../../../core/today";
import { dayOf } from "../../../helpers/dates";
import type { FoundStudent } from "../../students";
import { BookFields } from "../BookFields";
import { BorrowerLookups } from "../BorrowerLookups";
import { isStudentCard, LIBRARY_CARD_TYPES } from "../cards";
import type { LoanValues } from "../loan";
import { bookDetails } from "../requests";
import { useBorrowing } from "../useBorrowing";

const byHand = ({ by_membership }: LoanValues) => !isStudentCard(by_membership);

/** The form for a new loan. A pupil with a card is looked up, and the loan is saved as soon as they are found. */
export default function BorrowFormScreen({
  route: { params },
  navigation,
}: ScreenProps<{ student?: FoundStudent } | undefined>) {
  const form = useForm<LoanValues>({ defaultValues: { from: dayOf() } });
  const values = form.watch();
  useDated(form.formState.isDirty, () => form.reset({ from: dayOf() }));
  const book = useQuery({ ...bookDetails(values.book_id), enabled: !!values.book_id, showError: false });
  const { save, isLoading } = useBorrowing({
    values,
    book: book.data,
    student: params?.student,
    onSaved: () => navigation.popTo("event_list"),
  });

  const rows: FormRow<LoanValues>[] = [
    { name: "from", label: "Dipinjam mulai tanggal", kind: "date", required: false },
    { name: "to", label: "Dipinjam sampai tanggal", kind: "date", required: false },
    {
      name: "by_membership",
      label: "Kartu yang digunakan",
      required: false,
      kind: (field) => <FormInput.Option {...field} options={LIBRARY_CARD_TYPES} />,
    },
    {
      name: "by_name",
      label: "Nama Peminjam",
      required: false,
      when: byHand,
      // A pupil who was looked up before stays the borrower until the librarian types another name.
      kind: (field) => (
        <FormInput.Text
          {...field}
          placeholder={params?.student?.name}
          outerOnChange={(name) => name.trim() && params?.student && navigation.setParams({ student: undefined })}
        />
      ),
    },
    { name: "by_no", label: "Nomor Kartu", kind: "digits", required: false, when: byHand },
  ];
  return (
    <FormPage saving={isLoading}>
      <Box>
        <BookFields form={form} book={book} />
        <RecordForm form={form} rows={rows} />
      </Box>
      {byHand(values) ? (
        <MainButton
          label="Simpan"
          icon={<Icons.Feather name="plus" size={20} color={inkFor("primary")} />}
          loading={isLoading || book.isFetching}
          disabled={!!values.book_id && !book.data}
          onPress={save}
        />
      ) : (
        <BorrowerLookups />
      )}
      <Loading loading={isLoading} />
    </FormPage>
  );
}

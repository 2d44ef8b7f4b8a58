import { useQuery } from "../../../core/queries";
import { capitalizeNames } from "../../../helpers/text";
import { RecordSelecter, type SelecterProps } from "./RecordSelecter";
import type { LoanProduct } from "./records";
import { loanSettings } from "./requests";

/** Chooses the contract ("akad") of a loan. */
export function AkadSelecter(props: SelecterProps<LoanProduct>) {
  const read = useQuery({ ...loanSettings(), loginedOnly: true });
  return (
    <RecordSelecter
      label="Akad Pinjaman"
      buttonTitle={capitalizeNames(props.selected?.code) || "Pilih Akad"}
      read={{ ...read, data: read.data?.products }}
      nameOf={({ code }) => code}
      {...props}
    />
  );
}

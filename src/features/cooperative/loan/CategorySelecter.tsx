import { useList } from "../../../core/queries";
import { RecordSelecter, type SelecterProps } from "./RecordSelecter";
import type { ProductCategory } from "./records";
import { productCategories } from "./requests";

/** What kind of goods is bought. */
export const CategorySelecter = (props: SelecterProps<ProductCategory>) => (
  <RecordSelecter
    label="Kategori"
    buttonTitle={props.selected?.name || "Pilih Kategori"}
    read={useList({ ...productCategories(), loginedOnly: true })}
    nameOf={({ name }) => name}
    {...props}
  />
);

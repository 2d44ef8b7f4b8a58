import { useList } from "../../../core/queries";
import { RecordSelecter, type SelecterProps } from "./RecordSelecter";
import type { ProductCategory } from "./records";
import { productCategories } from "./requests";

/** Chooses the kind of goods to buy on credit. */
export const CategorySelecter = (props: SelecterProps<ProductCategory>) => (
  <RecordSelecter
    label="Kategori"
    buttonTitle={props.selected?.name || "Pilih Kategori"}
    read={useList({ ...productCategories(), loginedOnly: true })}
    nameOf={({ name }) => name}
    {...props}
  />
);

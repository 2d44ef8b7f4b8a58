/*
 * Shows the form for a delivery address from a table of rows. Each row names a key of
 * `emptyAddress` and a function that draws its field: typed text, digits, or a region that can
 * only be looked at. `useForm` holds the values and `RecordForm` receives them together with the
 * rows. The frame for the map stands outside the table and isn't tied to a value.
 */
import type { ComponentProps } from "react";
import { useForm } from "react-hook-form";
import { StyleSheet } from "react-native";
import { FieldFrame } from "../../../components/form/FieldFrame";
import { type BoundField, type FormRow, RecordForm } from "../../../components/form/RecordForm";
import { RecordText } from "../../../components/form/recordFields";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import { Box, inks, Text } from "../../../core/theme";
import { type AddressValues, emptyAddress } from "../order/address";

/**
 * Limits what a kind of field may set, so that it can't replace the name or label that come from
 * its row.
 */
type Settings = Pick<ComponentProps<typeof RecordText>, "input" | "lines" | "pattern">;

/**
 * Takes the settings first and returns the function that draws the field, so one set of settings
 * can serve several rows, as `name` does. The settings are spread last but can't touch the message
 * for an empty field.
 */
const typed = (settings: Settings) => (field: BoundField) => (
  <RecordText {...field} emptyMessage="Data tidak boleh kosong" {...settings} />
);
const next = { returnKeyType: "next", returnKeyLabel: "Selanjutnya" } as const;
const name = typed({ input: { ...next, autoCapitalize: "words" } });
/**
 * Without a pattern, as for the postal code, only the keyboard and the length are set. The phone
 * number's pattern matches "0812" but not "+62812".
 */
const digits = (maxLength: number, pattern?: RegExp) => typed({ input: { ...next, number: true, maxLength }, pattern });

/** Looks like a field for choosing a region, but the user can't choose one yet. */
const choice = ({ label }: BoundField) => (
  <FieldFrame skin="plain" label={label} style={styles.field}>
    <Box style={styles.row} borderColor="grey">
      <Text variant="body_2" color="greyDark" flex={1}>
        {label}
      </Text>
      <Icons.Feather name="chevron-right" size={20} color={inks.greyText} />
    </Box>
  </FieldFrame>
);

/**
 * The three regions draw only their labels, so their values stay the empty texts of
 * `emptyAddress`.
 */
const rows: FormRow<AddressValues>[] = [
  { name: "name_add", label: "Nama Alamat", kind: name },
  { name: "name_receiver_add", label: "Nama Penerima", kind: name },
  { name: "phone_add", label: "Nomor Hp Penerima", kind: digits(14, /^\d+$/) },
  { name: "province_name_add", label: "Provinsi", kind: choice },
  { name: "city_name_add", label: "Kabupaten / Kota", kind: choice },
  { name: "subdistrict_name_add", label: "Kecamatan", kind: choice },
  { name: "postal_code_add", label: "Kode POS", kind: digits(5) },
  { name: "address_add", label: "Alamat Lengkap", kind: typed({ lines: 4, input: { autoCapitalize: "none" } }) },
];

/** The form for a new delivery address. Nothing saves it yet. */
export default function AddAdreess() {
  // With "onTouched", a field is first checked when the user leaves it, and from then on at each
  // change.
  const form = useForm<AddressValues>({ defaultValues: emptyAddress, mode: "onTouched" });
  return (
    <FormPage>
      <RecordForm form={form} rows={rows} />
      <FieldFrame skin="plain" label="Tandai Alamat" style={styles.field}>
        <Box style={styles.map} borderColor="grey" />
      </FieldFrame>
      <MainButton label="Tambahkan Alamat" />
    </FormPage>
  );
}

/**
 * Must stand before `styles`, which spreads it at once. `choice`, further up, may use `styles`
 * because it reads them only when it draws.
 */
const box = { flex: 1, marginTop: 8, borderWidth: 1, borderRadius: 8 } as const;
const styles = StyleSheet.create({
  field: { marginTop: 16 },
  row: { ...box, flexDirection: "row", alignItems: "center", minHeight: 48, paddingHorizontal: 16 },
  map: { ...box, height: 160 },
});

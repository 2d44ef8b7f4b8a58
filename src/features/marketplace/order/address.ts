/** What the form for a new address starts with. */
export const emptyAddress = {
  name_add: "",
  name_receiver_add: "",
  phone_add: "",
  postal_code_add: "",
  address_add: "",
  // Nothing fills these yet: the user can't choose regions, nor a place on the map.
  lat_add: "",
  long_add: "",
  province_id_add: "",
  province_name_add: "",
  city_id_add: "",
  city_name_add: "",
  subdistrict_id_add: "",
  subdistrict_name_add: "",
  p_id: "",
  p_name: "",
  c_id: "",
  c_name: "",
  d_id: "",
  d_name: "",
};
export type AddressValues = typeof emptyAddress;

/** The address in the form that a service would take. Nothing sends it yet. */
export const addressBody = (values: AddressValues) => ({
  address_name: values.name_add,
  receive_name: values.name_receiver_add,
  receive_phone: values.phone_add,
  address: values.address_add,
  lat: Number.parseFloat(values.lat_add),
  long: Number.parseFloat(values.long_add),
  province_id: values.p_id,
  province_name: values.p_name,
  city_id: values.c_id,
  city_name: values.c_name,
  district_id: values.d_id,
  district_name: values.d_name,
  shipping_province_id: Number.parseInt(values.province_id_add, 10),
  shipping_province_name: values.province_name_add,
  shipping_city_id: Number.parseInt(values.city_id_add, 10),
  shipping_city_name: values.city_name_add,
  shipping_district_id: Number.parseInt(values.subdistrict_id_add, 10),
  shipping_district_name: values.subdistrict_name_add,
  postal_code: values.postal_code_add,
});

import { storage } from "../../src/device/storage";
import { addressBody, emptyAddress } from "../../src/features/marketplace/order/address";
import { deliveryTime } from "../../src/features/marketplace/order/couriers";
import type { MarketProduct } from "../../src/features/marketplace/records";
import { loadStoredCartLines } from "../../src/features/marketplace/storedLines";

test("an address has its place in both registers, the ids of deliveries as numbers", () => {
  const values = {
    ...emptyAddress,
    name_add: "Rumah",
    phone_add: "0812",
    postal_code_add: "09123",
    lat_add: "-7.05",
    long_add: "110.39",
    p_id: "33",
    p_name: "JAWA TENGAH",
    province_id_add: "10",
    province_name_add: "Jawa Tengah",
    subdistrict_id_add: "5501",
  };
  expect(addressBody(values)).toMatchObject({
    address_name: "Rumah",
    receive_phone: "0812",
    postal_code: "09123",
    lat: -7.05,
    long: 110.39,
    province_id: "33",
    province_name: "JAWA TENGAH",
    shipping_province_id: 10,
    shipping_province_name: "Jawa Tengah",
    shipping_district_id: 5501,
  });
});

test("stored lines are found; what is missing or can't be read is none, and hinders no other", async () => {
  const products = [7, 6, 5, 4, 3].map((id) => ({ merchant_id: 1, id }) as MarketProduct);
  await storage.multiSet([
    ["17", JSON.stringify({ qty: 2, note: "Merah" })],
    ["15", "{qty"],
    ["14", "null"],
    ["13", JSON.stringify({ qty: 1, note: "" })],
  ]);
  expect(await loadStoredCartLines(products)).toEqual([
    { merchant_id: 1, product_id: 7, qty: 2, note: "Merah" },
    { merchant_id: 1, product_id: 3, qty: 1, note: "" },
  ]);
});

test.each([
  ["", "24 jam"],
  ["0", "24 jam"],
  ["1-1", "1-1 hari"],
  ["4", "4 hari"],
])("a courier who needs '%s' days comes within %s", (estimation_day, time) => {
  expect(deliveryTime({ code: "jne", service: "CTC", estimation_day })).toBe(`Paket akan datang dalam ${time}`);
});

/*
 * Maps the shop's route names to their screens. Each `load` wraps its import in a function, so a
 * screen's module is requested when `load` is called and not when this table is read. Titles are
 * fixed texts, except on the two category screens, which build theirs from the records in their
 * parameters.
 */
import type { Routes } from "../../components/page/routes";

const shop = { load: () => import("./screens/Penjualan"), title: "Belanja", header: false };
/**
 * Parameters arrive untyped, so a missing record or name gives an empty text instead of an
 * exception.
 */
const nameOf = (record: unknown) => (record as { name?: string } | undefined)?.name ?? "";

/** The shop. It shows sample content, since no service takes orders yet. */
export const marketplaceRoutes = {
  marketpage: shop,
  Penjualan: shop,
  DetItemPenjualan: { load: () => import("./screens/DetItemPenjualan"), title: "Barang", header: false },
  Cart: { load: () => import("./screens/Cart"), title: "Keranjang" },
  Checkout: { load: () => import("./screens/Checkout"), title: "Pesanan" },
  Favorit: { load: () => import("./screens/Favorit") },
  DetMerchant: { load: () => import("./screens/DetMerchant"), title: "Toko", header: false },
  AddAddress: { load: () => import("./screens/AddAdreess"), title: "Tambah Alamat" },
  MerchantCategory: {
    load: () => import("./screens/MerchantCategory"),
    title: ({ data }: { data?: unknown }) => nameOf(data),
  },
  MerchantSubCategory: {
    load: () => import("./screens/MerchantSubCategory"),
    // The category "Elektronik" with the subcategory "Monitor" gives "Elektronik - Monitor".
    title: ({ dataC, dataS }: { dataC?: unknown; dataS?: unknown }) => `${nameOf(dataC)} - ${nameOf(dataS)}`,
  },
} satisfies Routes;

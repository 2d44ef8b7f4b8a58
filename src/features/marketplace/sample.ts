/** The sample content that the shop shows until there is a service for it. */
import { images } from "./images";
import type { CartLine, CourierOption, MarketAddress, MarketCategory, MarketProduct, MerchantCart } from "./records";

/**
 * Each entry is a tuple of name, price in rupiah and description, in the order in which `product`
 * unpacks it. `as const` keeps the tuples' positions typed; without it, `selling_price` could be a
 * text as far as the compiler knows. Each key must also exist in `images`, because `product` looks
 * up both with the same kind.
 */
const goods = {
  shoes: ["Sepatu Lari", 1_499_000, "Ringan dan empuk, untuk lari pagi maupun pelajaran olahraga."],
  novel: ["Novel Santri", 89_000, "Kisah tiga sahabat di tahun pertama mereka di pesantren."],
  vegetables: ["Sayur Segar", 7_500, "Dipetik pagi hari dari kebun pesantren."],
  batik: ["Kain Batik", 185_000, "Batik tulis buatan santri, dua meter."],
  sambal: ["Sambal Bawang", 30_000, "Pedas dan gurih, tahan satu bulan setelah dibuka."],
  baby: ["Baju Bayi", 65_000, "Katun lembut untuk bayi sampai enam bulan."],
  gold: ["Emas Batangan", 5_250_000, "Lima gram, dengan sertifikat."],
  cake: ["Kue Stroberi", 120_000, "Dipanggang pada hari pengiriman."],
  computer: ["Monitor 24 Inci", 1_750_000, "Layar jernih untuk belajar dan bekerja."],
  pot: ["Panci Masak", 200_000, "Baja tahan karat, isi lima liter."],
  bag: ["Tas Santri", 300_000, "Kanvas tebal, muat kitab dan bekal."],
  knit: ["Benang Rajut", 50_000, "Wol biru, seratus gram."],
} as const;

type Kind = keyof typeof goods;

/**
 * Builds a product without a discount. Both amounts are an explicit zero, because `priceTag` takes
 * a missing amount for a possible discount and would then ask for a struck price.
 */
function product(id: number, kind: Kind): MarketProduct {
  const [name, selling_price, description] = goods[kind];
  const image = images[kind];
  const discount = { discount_type: "fee", discount_amount: 0, discount_amount_online: 0 };
  return { id, merchant_id: 1, name, description, image_file: image, images: [{ image }], selling_price, ...discount };
}

/**
 * The order matters: a product's id is its position here plus one, so "shoes" is 1 and "cake" is
 * 8. Moving a kind changes what each `pick` below returns.
 */
const kinds: Kind[] = ["shoes", "novel", "vegetables", "batik", "sambal", "baby", "gold", "cake"];
const catalogue = kinds.map((kind, at) => product(at + 1, kind));
/**
 * Keeps the order of the ids given, not that of the catalogue: `pick(8, 7)` gives the cake, then
 * the gold. An unknown id adds nothing, and a repeated id repeats its product.
 */
const pick = (...ids: number[]) => ids.flatMap((id) => catalogue.filter((item) => item.id === id));

/**
 * The spread makes new objects with three pictures each, so the catalogue's own entries, which the
 * other lists share, keep their single picture.
 */
export const recommendedProducts = pick(6, 2, 4, 8).map((item) => ({
  ...item,
  images: [...item.images, { image: images.parcel }, { image: images.shelf }],
}));
export const discountedProducts = pick(1, 2, 3, 4);
export const latestProducts = pick(1, 2, 3, 4, 6, 7, 5, 8);
export const newestProducts = pick(8, 7, 6, 5);
/**
 * The sections all have the same name, so a list of them can't use it as a key.
 */
export const merchantSections = [pick(7), pick(6, 5, 4), pick(3, 2, 1)].map((data) => ({ name: "Etalase", data }));

/**
 * Turns the price in `goods` into the price before the discount and puts the given selling price
 * in its place. Nothing is calculated here, so the caller's numbers must agree: the bag goes from
 * 300,000 to 150,000 with 50 percent, the yarn from 50,000 to 47,500 with a fee of 2,500.
 */
function reduced(
  id: number,
  kind: Kind,
  selling_price: number,
  discount_type: string,
  discount_amount_online: number,
): MarketProduct {
  const former = product(id, kind);
  // The new fields must follow the spread, or the former price and the zero discount would win.
  // `discount_amount` stays 0; only the online amount tells of the reduction.
  return { ...former, bottom_price: former.selling_price, selling_price, discount_type, discount_amount_online };
}
export const favouriteProducts = [
  reduced(3, "bag", 150_000, "percentage", 50),
  reduced(4, "knit", 47_500, "fee", 2_500),
];
/**
 * The ids go on from 1 and 2 to the favourites' 3 and 4, so they are unique within this list. They
 * aren't unique across lists: 1 is the monitor here but the shoes in the catalogue.
 */
export const reducedProducts = [
  reduced(1, "computer", 1_650_000, "fee", 100_000),
  reduced(2, "pot", 150_000, "percentage", 25),
  ...favouriteProducts,
];

export const marketBanners = [images.banner_mart, images.banner_harvest, images.banner_batik].map((image) => ({
  image,
}));

/**
 * These parts are merged with the groceries or the devices below. Their ids, 5 to 8 and 10, leave
 * out those that the other two use, so ids stay unique within a category.
 */
const parts = { Fan: 6, Prosessor: 5, PSU: 7, RAM: 8, MotherBoard: 10 };
const groceries = { Sembako: 1, Makanan: 2, Minuman: 3, Kesehatan: 4, Rokok: 9 };
const devices = { Monitor: 1, Keyboard: 2, Mouse: 3, VGA: 4, "HDD / SSD": 9 };

/**
 * Subcategories follow the order of the keys in `sub` and take over the category's icon. Without
 * `sub`, the list is empty rather than missing.
 */
const category = (id: number, name: string, icon: number, sub: Record<string, number> = {}): MarketCategory => ({
  id,
  name,
  icon,
  sub: Object.entries(sub).map(([name, id]) => ({ id, name, icon })),
});

export const marketCategories = [
  category(1, "Al-ZamrudinMart", images.shop, { ...groceries, ...parts }),
  category(14, "Elektronik", images.computer, { ...devices, ...parts }),
  category(99, "Pertanian", images.vegetables),
  category(2, "Fashion", images.batik),
  category(3, "Perikanan", images.fish),
  category(16, "Makanan", images.cake),
  category(7, "Minuman", images.drink),
  category(12, "Merchandise", images.bag),
  category(13, "Herbal ", images.herbs),
  category(20, "Rumah tangga", images.pot),
  category(25, "Otomotif", images.wheel),
  category(26, "Ibu & Bayi", images.baby),
];

/**
 * Gives a product the shape of a cart line: the picture moves from `image_file` to `thumbnail`,
 * and the given merchant replaces the 1 that `product` sets. Ids start again at 1 for each
 * merchant in the sample cart, so a line is identified by merchant and id together.
 */
function line(merchant_id: number, id: number, kind: Kind, weight: number): CartLine {
  const { image_file: thumbnail, ...shown } = product(id, kind);
  const price = { price: shown.selling_price, discount_type: "fee", discount_amount: 0 };
  return { ...shown, merchant_id, thumbnail, weight, prices: [price], qty: 1, qty_available: 18 };
}

export const sampleCart: MerchantCart[] = [
  {
    merchant_id: 1,
    merchant_name: "Al-ZamrudinMart",
    merchant_city_name: "KOTA VELANTRI",
    merchant_province_name: "JAWA TENGAH",
    products: [line(1, 1, "shoes", 500), line(1, 2, "sambal", 250)],
  },
  {
    merchant_id: 2,
    merchant_name: "Ridi Dizivu",
    merchant_city_name: "KABUPATEN SENDANGRAYA",
    merchant_province_name: "JAWA TENGAH",
    products: [line(2, 1, "batik", 500), line(2, 2, "novel", 250)],
  },
];

export const sellerAddress = "Jl. Kenanga No. 8, Velantri, Jawa Tengah";

export const marketAddresses: MarketAddress[] = [1, 2].map((id) => ({
  id,
  address_name: "Kantor",
  receive_phone: "6281200000201",
  address: "Jl. Melati No. 12",
  shipping_city_name: "Velantri",
  province_name: "JAWA TENGAH",
}));

/**
 * A courier has one row for each service, so its code repeats, and `filterKurir` reduces these
 * nine rows to four codes. The last column shows the forms that `deliveryTime` must handle: "" and
 * "0" both become "24 jam", while "1-2" isn't a number and is shown as "1-2 hari".
 */
const services: [code: string, service: string, estimation_day: string][] = [
  ["free", "Gratis", ""],
  ["jne", "CTC", "1-2"],
  ["jne", "CTCYES", "1-1"],
  ["tiki", "ECO", "4"],
  ["tiki", "REG", "3"],
  ["tiki", "ONS", "1"],
  ["pos", "Paket Kilat Khusus", "4"],
  ["pos", "Pos Instan Barang", "0"],
  ["pos", "Express Next Day Barang", "1"],
];
export const courierOptions: CourierOption[] = services.map(([code, service, estimation_day]) => ({
  code,
  service,
  estimation_day,
}));

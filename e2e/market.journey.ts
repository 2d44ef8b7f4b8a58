/*
 * Walks through the shop as a buyer would: cart, order, new address, categories and reduced
 * products. The first step uses an institution without a shop; the others stay in the shop of the
 * developers' gallery. They share one phone and one cart, and each goes on from the screen the
 * step before has left, so they cannot be reordered or run alone. The two pairs of shoes from the
 * second step, for example, are still expected in the last. Small helpers read a state from the
 * page and throw if it is not the expected one.
 */
import type { Journey } from "./journey";
import type { Phone } from "./phone";
import { signedIn } from "./signedIn";

export const journey: Journey = {
  title: "Somebody looks around in the shop",
  needs: "browser", // to open the developers' gallery
  async walk(phone, step) {
    // Compares strictly, so the text "3" does not pass for the number 3. `what` only serves the
    // message of the error.
    const expects = async (what: string, read: Promise<unknown>, value: unknown) => {
      const found = await read;
      if (found !== value) throw new Error(`${what}: ${found} in place of ${value}`);
    };
    // An earlier screen may still be in the page beneath the present one; `last` takes the match
    // that comes latest in the document.
    const isTicked = (name: string) => phone.page.getByLabel(`Pilih ${name}`, { exact: true }).last().isChecked();
    const canCheckOut = () => phone.page.getByRole("button", { name: "Checkout" }).last().isEnabled();
    const lies = async (price: string) => expects(`The line through ${price}`, lineOf(phone, price), "line-through");

    await step("an institution without a shop has no tab for it", async () => {
      await signedIn(phone, "0812 0000 0201");
      await phone.open();
      await phone.sees("Beranda", "Islami", "Loket", "Profil");
      await phone.seesNo("Belanja");
    });

    await step("the cart adds up what is ticked, to the rupiah", async () => {
      await phone.page.goto(`${phone.address}/development/gallery`);
      await phone.tap("The shop");
      await phone.tap("Keranjang");
      await phone.sees("Sub Total", "Al-ZamrudinMart", "Ridi Dizivu");
      // With nothing ticked, three sums read zero and the button is disabled. The same three are
      // looked for whenever the ticks are gone.
      await expects("Sums of nothing", phone.count("Rp 0"), 3);
      await expects("An order of nothing", canCheckOut(), false);
      await phone.tap("Pilih semua dari Ridi Dizivu");
      await phone.sees("Rp 274.000");
      // Ticking a whole seller ticks that seller's products and leaves the other seller's shoes
      // alone.
      for (const [name, ticked] of Object.entries({ "Kain Batik": true, "Novel Santri": true, "Sepatu Lari": false }))
        await expects(name, isTicked(name), ticked);
      await phone.tap("Pilih semua dari Ridi Dizivu");
      await phone.seesNo("Rp 274.000");
      await expects("Sums of nothing", phone.count("Rp 0"), 3);
      await phone.tap("Pilih Sepatu Lari");
      // From one pair to three: 3 x 1.499.000 is 4.497.000. Taking one away leaves 2 x 1.499.000,
      // or 2.998.000.
      await phone.tap("Tambah Sepatu Lari");
      await phone.tap("Tambah Sepatu Lari");
      await phone.sees("3 Barang (0.5 kg)", "Rp 4.497.000");
      await phone.tap("Kurangi Sepatu Lari");
      await phone.sees("2 Barang (0.5 kg)", "Rp 2.998.000");
    });

    await step("the last piece of a line goes only after a question", async () => {
      const question = "Anda yakin ingin Menghapus ?";
      // There is just one piece of this product, so one less would remove the line.
      await phone.tap("Kurangi Sambal Bawang");
      await phone.sees(question);
      await phone.tap("Batal");
      await phone.seesNo(question);
      // The sum is that of the shoes alone, as this product is not ticked. That is why it stays
      // the same after the removal below.
      await phone.sees("Sambal Bawang", "1 Barang (0.25 kg)", "Rp 2.998.000");
      await phone.tap("Kurangi Sambal Bawang");
      await phone.tap("Hapus");
      await phone.seesNo("Sambal Bawang", question);
      await phone.sees("Rp 2.998.000");
    });

    await step("the order has what was ticked, an address and couriers", async () => {
      await phone.tap("Checkout");
      await phone.tap("Ekspedisi");
      await phone.tap("Lanjutkan");
      // The total is 5.000 more than the 2.998.000 of the cart.
      await phone.sees("Pesanan", "Al-ZamrudinMart", "Total Bayar", "Rp 3.003.000");
      // Nothing of the second seller was ticked, so it is missing here. Couriers are not offered
      // until an address is chosen.
      await phone.seesNo("Ridi Dizivu", "Sub Total", "Pilih Kurir");
      await expects("The order's button", canCheckOut(), false);
      await phone.tap("Pilih Alamat");
      await phone.tap("Jl. Melati No. 12");
      await phone.tap("Pilih Kurir");
      await phone.tap("JNE");
      await phone.sees("CTC", "Paket akan datang dalam 1-2 hari");
      // Opening one courier closes the other: "CTC" belongs to JNE and has to disappear.
      await phone.tap("FREE");
      await phone.sees("Paket akan datang dalam 24 jam");
      await phone.seesNo("CTC");
      await phone.page.keyboard.press("Escape");
      await phone.seesNo("FREE");
    });

    await step("a new address is checked while it is typed, and kept nowhere", async () => {
      const empty = "*Data tidak boleh kosong";
      await phone.tap("Ganti alamat");
      await phone.tap("Tambah Alamat");
      await phone.sees("Nama Penerima");
      // An empty field is not complained about before somebody has been in it.
      await phone.seesNo("Pilih Alamat", empty);
      const [name, number] = [phone.page.getByLabel("Nama Alamat"), phone.page.getByLabel("Nomor Hp Penerima")];
      await phone.tap("Nama Alamat");
      // Typing here takes the focus from the name, which is still empty, and that brings the
      // complaint. Of the 15 digits typed, the field keeps 14.
      await number.pressSequentially("628120000020199");
      await phone.sees(empty);
      await expects("The number", number.inputValue(), "62812000002019");
      await name.fill("Rumah");
      await phone.seesNo(empty);
      await phone.scrollsTo("Tambahkan Alamat");
      await phone.tap("Tambahkan Alamat");
      // The form stays open after the tap, and the order behind it still has the old address.
      await phone.sees("Tambahkan Alamat");
      await phone.tap("Kembali");
      await phone.sees("Pesanan", "Kantor");
    });

    await step("the cart keeps its quantities, but what was ticked only while it is open", async () => {
      await phone.tap("Kembali");
      await phone.sees("Keranjang", "Rp 2.998.000");
      // Going back from the order returns to the cart that was open all along, so the tick is
      // still there.
      await expects("The shoes", isTicked("Sepatu Lari"), true);
      await phone.tap("Kembali");
      await phone.tap("Keranjang");
      // Closing and reopening the cart keeps the two pairs and the removed line stays removed, but
      // the tick is lost and the sums are zero again.
      await phone.sees("2 Barang (0.5 kg)");
      await phone.seesNo("Sambal Bawang", "Rp 2.998.000");
      await expects("The shoes", isTicked("Sepatu Lari"), false);
      await expects("Sums of nothing", phone.count("Rp 0"), 3);
      await phone.tap("Kembali");
    });

    await step("categories lead to their products, and their sheets close behind one", async () => {
      await phone.tap("Lainnya");
      await phone.sees("Fashion");
      await phone.scrollsTo("Ibu & Bayi");
      await phone.scrollsTo("Elektronik");
      await phone.tap("Elektronik");
      await phone.sees("Diskon Elektronik", "Monitor", "HDD / SSD", "Lainnya");
      // The sheet with all kinds of electronics is still closed, so "Fan" cannot be seen until
      // "Lainnya" is tapped.
      await phone.seesNo("Fashion", "Fan");
      await phone.tap("Lainnya");
      await phone.sees("Fan");
      await phone.scrollsTo("MotherBoard");
      await phone.tap("RAM");
      await phone.sees("Elektronik - RAM");
      await phone.tap("Kembali");
      // Going back from the products leads to the category itself, with no sheet open over it.
      await phone.sees("Diskon Elektronik");
      await phone.seesNo("Fan", "Elektronik - RAM");
    });

    await step("a reduced product says by how much", async () => {
      await phone.scrollsTo("Diskon 50%");
      await phone.scrollsTo("Potongan Rp 2.500");
      // Half of 300.000 is 150.000, and 50.000 less 2.500 is 47.500. The prices before the
      // reduction are checked among the favourites below.
      await phone.sees("Diskon 50%", "Rp 150.000", "Rp 47.500");
      await phone.tap("Kembali");
      await phone.sees("Cabang Mart Terdekat");
      await phone.seesNo("Diskon Elektronik", "Fashion");
      await phone.tap("Favorit");
      await phone.sees("Rp 150.000", "Rp 47.500");
      // Anchored at the start, so it finds the labels of a reduction and not a title that has such
      // a word further on.
      await phone.seesNo(/^(Diskon|Potongan) /);
      await lies("Rp 300.000");
      await lies("Rp 50.000");
      await phone.tap("Beli Sekarang");
      // The button leads to the cart as it was left: two pairs of shoes, no Sambal Bawang, and
      // neither Tas Santri nor Benang Rajut added.
      await phone.sees("Keranjang", "2 Barang (0.5 kg)", "Novel Santri");
      await phone.seesNo("Tas Santri", "Benang Rajut", "Sambal Bawang");
    });
  },
};

/**
 * Asks the browser for the computed style, so it does not matter how the style was set. The line
 * is not inherited, so it has to be set on the very element that holds the text.
 */
const lineOf = (phone: Phone, text: string) =>
  phone.page
    .getByText(text, { exact: true })
    .last()
    .evaluate((element) => getComputedStyle(element).textDecorationLine);

interface Product {
  name: string;
  qty: number;
  total: number;
  /** The price of one piece. */
  price: number;
}

/** Splits a purchase's description into title and products: "Belanja. Daftar Barang: Gula:2:30000,Teh:1:5000". */
export function getFormatedData(remarks?: string | number | null): { title: string; products?: Product[] } {
  const [title = "", list] = `${remarks ?? ""}`.split(". Daftar Barang: ");
  const products = list?.split(",").map((entry) => {
    const [name = "", quantity, sum] = entry.split(":");
    const [qty, total] = [Number(quantity), Number(sum)];
    return { name, qty, total, price: total / qty };
  });
  return { title, products };
}

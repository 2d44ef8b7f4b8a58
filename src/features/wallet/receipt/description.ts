interface Product {
  name: string;
  qty: number;
  total: number;
  /** Of one piece. */
  price: number;
}

/** Takes a purchase's description apart: "Belanja. Daftar Barang: Gula:2:30000,Teh:1:5000". */
export function getFormatedData(remarks?: string | number | null): { title: string; products?: Product[] } {
  const [title = "", list] = `${remarks ?? ""}`.split(". Daftar Barang: ");
  const products = list?.split(",").map((entry) => {
    const [name = "", quantity, sum] = entry.split(":");
    const [qty, total] = [Number(quantity), Number(sum)];
    return { name, qty, total, price: total / qty };
  });
  return { title, products };
}

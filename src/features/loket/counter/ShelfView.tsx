import { MainButton } from "../../../components/look/MainButton";
import { Spinner } from "../../../components/look/Spinner";
import { TextPlaceholder } from "../../../components/look/TextPlaceholder";
import { Failed } from "../../../components/page/Failed";
import { refresh, useList } from "../../../core/queries";
import { Box } from "../../../core/theme";
import type { LoketProduct } from "../records";
import { productList } from "../requests";
import type { Shelf } from "../services";
import { List, Tile } from "./Goods";

interface ShelfViewProps {
  shelf: Shelf;
  /** The operator's or the provider's code, where its products depend on one. */
  code?: string;
  /** Said until there is one. */
  missing: string;
  chosen?: LoketProduct;
  /** A look-up runs. */
  busy: boolean;
  onAsk: (product?: LoketProduct) => void;
}

/** What is offered: products to tap, or the button that asks for a bill. */
export function ShelfView({ shelf, busy, onAsk, ...rest }: ShelfViewProps) {
  if (shelf.products) return <Fetched shelf={shelf} onAsk={onAsk} {...rest} />;
  if (shelf.rows) return <List products={shelf.rows} noPrice setProduct={onAsk} />;
  return (
    <Box padding="m">
      <MainButton label="Periksa Tagihan" loading={busy} onPress={() => onAsk()} />
    </Box>
  );
}

function Fetched({ shelf, code, missing, chosen, onAsk }: Omit<ShelfViewProps, "busy">) {
  const { name, url } = shelf.products ?? { name: "", url: "" };
  const byCode = url.endsWith("?");
  const enabled = !byCode || !!code;
  const call = productList(name, byCode ? `${url.slice(0, -1)}${code}` : url, byCode ? {} : undefined);
  const { data, isLoading, error, refetch } = useList({ ...call, enabled });

  if (!enabled) return <TextPlaceholder text={missing} />;
  if (isLoading) return <Spinner style={{ marginTop: 32 }} />;
  if (error && !data) return <Failed onRetry={refetch} error={error} />;
  const products = data?.filter(({ type = "" }) => !shelf.types || shelf.types.includes(type));
  const Goods = shelf.look === "tiles" ? Tile : List;
  return (
    <Goods
      products={products}
      chosen={chosen}
      noPrice={shelf.look === "names"}
      setProduct={onAsk}
      onRefresh={() => refresh(name)}
    />
  );
}

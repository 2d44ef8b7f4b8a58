import type { ReactElement } from "react";
import { History } from "../../../components/page/History";

/** In the header of the counter's screens. */
export const PurchaseHistoryButton = (): ReactElement => <History screen="Transaksi Loket" />;

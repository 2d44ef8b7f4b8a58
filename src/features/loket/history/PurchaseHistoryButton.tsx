import type { ReactElement } from "react";
import { History } from "../../../components/page/History";

/** A button for the header of the counter's screens. It opens the list of the user's transactions. */
export const PurchaseHistoryButton = (): ReactElement => <History screen="Transaksi Loket" />;

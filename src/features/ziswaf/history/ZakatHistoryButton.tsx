import { History } from "../../../components/page/History";

export const ZakatHistoryButton = () => <History screen="zakat_history" />;

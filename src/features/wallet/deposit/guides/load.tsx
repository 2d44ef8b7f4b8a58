import { lazyScreen } from "../../../../components/page/lazyScreen";

/** The one way to the guides: with a second one they would load with the first page. */
export const loadGuides = () => import("./CaraCashinDet");

const Guides = lazyScreen(async () => ({ default: (await loadGuides()).BankGuides }));

/** How to pay a virtual account of the given bank, such as "bni", in each of its channels. */
export const BankGuides = (props: { bank: string }) => <Guides {...props} />;

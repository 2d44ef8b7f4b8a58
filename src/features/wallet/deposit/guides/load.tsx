import { lazyScreen } from "../../../../components/page/lazyScreen";

/**
 * Everybody loads the guides by this function. A second `import()` elsewhere would make them part of the first page.
 */
export const loadGuides = () => import("./CaraCashinDet");

const Guides = lazyScreen(async () => ({ default: (await loadGuides()).BankGuides }));

/** How to pay a virtual account of the given bank, such as "bni", in each of its channels. */
export const BankGuides = (props: { bank: string }) => <Guides {...props} />;

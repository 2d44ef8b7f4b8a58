import type { ScreenProps } from "../../../components/page/routes";
import { GuidePage } from "../GuidePage";
import type { DhikrItem } from "../records";

export default ({ route: { params } }: ScreenProps<DhikrItem>) => <GuidePage {...params} />;

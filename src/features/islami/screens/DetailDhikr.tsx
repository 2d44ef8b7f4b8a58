import type { ScreenProps } from "../../../components/page/routes";
import { GuidePage } from "../GuidePage";
import type { Guide } from "../records";

export default ({ route: { params } }: ScreenProps<Guide>) => <GuidePage {...params} />;

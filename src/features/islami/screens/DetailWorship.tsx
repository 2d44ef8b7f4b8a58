import type { ScreenProps } from "../../../components/page/routes";
import { GuidePage } from "../GuidePage";
import type { WorshipGuide } from "../records";

export default ({ route: { params } }: ScreenProps<WorshipGuide>) => <GuidePage content={params.content} />;

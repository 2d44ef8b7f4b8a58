import { CardCamera } from "../../../components/capture/CardCamera";
import type { ScreenProps } from "../../../components/page/routes";
import { tellMarked } from "../marking/tellMarked";
import { type MarkingParams, useMarking } from "../marking/useMarking";

/** Marks pupils by their cards, which the camera reads. */
export default function MarkByCamera({ route: { params } }: ScreenProps<MarkingParams>) {
  const [mark] = useMarking(params, { onSuccess: tellMarked });
  return <CardCamera onCard={(card) => mark({ body: { card } })} />;
}

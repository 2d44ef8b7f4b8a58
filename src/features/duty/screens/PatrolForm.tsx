import { ImageSelecter } from "../../../components/capture/ImageSelecter";
import { RNTextInput } from "../../../components/form/RNTextInput";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { useDraft } from "../../../core/today";
import { formatDateTime } from "../../../helpers/dates";
import { EntryPage } from "../gate/EntryPage";
import { patrolBody, patrolParts, roundObstacle, roundOf } from "../gate/patrol";
import { placeOf } from "../gate/place";
import type { PatrolReport } from "../gate/records";
import { useEntry } from "../gate/useEntry";
import { usePlace } from "../gate/usePlace";

const question = {
  title: "Hapus Data Patroli",
  message: "Anda akan menghapus data patroli.\nData yang dihapus tidak dapat dikembalikan",
};

/** Here a security officer reports a round, or corrects a report. */
export default function PatrolForm({ route: { params } }: ScreenProps<{ data: PatrolReport } | undefined>) {
  const patrol = params?.data;
  const where = usePlace("other", patrol);
  const { draft: round, isChanged, change } = useDraft(() => roundOf(patrol), where.isChanged || !!patrol);
  const { save, remove, busy } = useEntry("patrols", {
    stored: patrol,
    bodyOf: (entry) => patrolBody(roundOf(entry), placeOf(entry, "other")),
    parts: patrolParts,
    isChanged: isChanged || where.isChanged,
    question,
    nameOf: ({ reporting_date }) => `patroli ${formatDateTime(reporting_date, "DD MMMM YYYY HH:mm")}`,
  });

  const submit = () => {
    const obstacle = roundObstacle(round, where.place);
    if (obstacle) showToast(obstacle);
    else save(patrolBody(round, where.place));
  };
  return (
    <EntryPage
      moment={round.moment}
      onMoment={(moment) => change({ moment })}
      where={where}
      kinds={["school", "dormitory", "other"]}
      busy={busy}
      onSave={submit}
      onRemove={remove}
    >
      {where.place.kind === "other" && (
        <RNTextInput
          title={{ label: "Lokasi Lainnya", type: "require" }}
          placeholder="Masukkan lokasi anda ber-patroli"
          value={round.other_place}
          onChangeText={(other_place) => {
            change({ other_place });
            where.change({ kind: "other" }); // otherwise the kind may change when the officer's places load
          }}
        />
      )}
      <ImageSelecter
        placeholder="Bukti Patroli"
        selectedImages={round.files}
        setSelectedImages={(files) => change({ files })}
        imageLocation="security/patrols"
      />
      <RNTextInput
        title={{ label: "Catatan", type: "require" }}
        placeholder=" "
        value={round.notes}
        onChangeText={(notes) => change({ notes })}
        numberOfLines={2}
      />
    </EntryPage>
  );
}

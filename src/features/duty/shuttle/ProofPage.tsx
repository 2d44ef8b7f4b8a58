import { PhotoBox } from "../../../components/capture/PhotoBox";
import { MainButton } from "../../../components/look/MainButton";
import { StatusCard } from "../../../components/look/StatusCard";
import { ScrollView } from "../../../components/page/ScrollView";
import { useLocation } from "../../../core/location";
import { showToast } from "../../../core/messages";
import type { useRun } from "./useRun";

interface ProofPageProps {
  run: ReturnType<typeof useRun>;
  title: string;
}

/** Asks for the proof of a run: a photo from the car and the phone's position. */
export function ProofPage({ run, title }: ProofPageProps) {
  const { photo, setPhoto, isSending } = run;
  const { lat, long, errorMessage, userAddress, storeGeolocation } = useLocation({ withAddress: true });
  const finish = () => {
    if (!lat || !long) showToast("Lokasi anda tidak temukan, aktifkan gps anda.");
    else if (!photo) showToast("Harap isi bukti pengantaran");
    else run.endProof({ photo, lat, long });
  };
  return (
    <>
      <ScrollView saving={isSending} style={{ flex: 1 }} contentContainerStyle={{ padding: 16, gap: 16 }}>
        {errorMessage ? (
          <StatusCard type="danger" message={errorMessage} onRefresh={storeGeolocation} />
        ) : (
          userAddress?.village_name && (
            <StatusCard
              title="Lokasi anda saat ini"
              message={`DESA/DUSUN ${userAddress.village_name}, KECAMATAN ${userAddress.district_name}, ${userAddress.city_name}`}
            />
          )
        )}
        <PhotoBox
          photo={photo}
          onTake={setPhoto}
          onRemove={() => setPhoto("")}
          folder="attendance"
          label={title}
          invitation="selfie.png"
          whole
        />
        <StatusCard
          type="warning"
          title={title}
          message="Foto wajib menunjukan anda sedang berada di mobil bersama dengan para santri."
        />
      </ScrollView>
      <MainButton label={run.button} loading={isSending} onPress={finish} containerStyle={{ margin: "m" }} />
    </>
  );
}

import { StateContent } from "../../../components/page/StatePage";
import { goBack } from "../../../core/navigation";
import { useAppName } from "./Introduction";

/** Says that the administrators haven't decided on the user's application yet. */
export const Waiting = () => (
  <StateContent
    animation="waiting"
    title="Permintaan Anda telah kami kirim"
    titleVariant="title_2"
    text={`Harap tunggu beberapa saat hingga permintaan Anda disetujui. Apabila terjadi kendala saat melakukan verifikasi, silahkan hubungi Admin ${useAppName()}.`}
    centred
    button={{ label: "Kembali ke Beranda", onPress: goBack, style: { marginTop: 24 } }}
  />
);

import { goBack } from "../../core/navigation";
import type { ScreenProps } from "./routes";
import { Success } from "./Success";

/** Shown after a transaction on a pupil's pages. Its button leads back to them. */
export default ({ route }: ScreenProps<{ text?: string } | undefined>) => (
  <Success text={route.params?.text || "Transaksi berhasil."} buttonText="Kembali" buttonPress={goBack} />
);

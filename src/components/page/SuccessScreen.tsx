import { goBack } from "../../core/navigation";
import type { ScreenProps } from "./routes";
import { Success } from "./Success";

/** After something that was done from a student's pages: back to them. */
export default ({ route }: ScreenProps<{ text?: string } | undefined>) => (
  <Success text={route.params?.text || "Transaksi berhasil."} buttonText="Kembali" buttonPress={goBack} />
);

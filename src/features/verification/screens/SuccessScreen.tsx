import { Success } from "../../../components/page/Success";
import { replace } from "../../../core/navigation";

export default () => (
  <Success
    text="Data Anda akan segera kami verifikasi. Silahkan tunggu pemberitahuan dari kami."
    buttonText="Selesai"
    buttonPress={() => replace("main")}
  />
);

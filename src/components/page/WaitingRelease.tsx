import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { useAppSelector } from "../../core/store";
import { device } from "../../device/info";
import { StatePage } from "./StatePage";

const store = device.platform === "ios" ? "App" : "Play";

export default function WaitingRelease() {
  const { app_name } = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  return (
    <StatePage
      animation="waiting"
      title={`Ups! Aplikasi belum rilis di ${store} Store.`}
      text={`Mohon doanya agar ${app_name} dapat segera hadir secara umum di ${store} Store.`}
    />
  );
}

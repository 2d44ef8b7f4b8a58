import { useEffect } from "react";
import type { ScreenProps } from "../../../components/page/routes";
import { StatePage } from "../../../components/page/StatePage";
import { justRead } from "../../../core/reads";
import { useMember } from "../useMember";

/** Asks a new member for patience. As soon as the officers have agreed, the cooperative's home takes its place. */
export default function Waiting({ navigation }: ScreenProps) {
  const { data: members } = justRead(useMember().read);
  const isAccepted = !!members?.length && members.every(({ status }) => status === "approved");
  useEffect(() => {
    if (isAccepted) navigation.replace("home");
  }, [isAccepted, navigation]);
  return (
    <StatePage
      animation="waiting"
      title="Permintaan Anda telah kami sampaikan ke pengurus koperasi."
      text="Harap tunggu beberapa saat hingga permintaan Anda disetujui."
    />
  );
}

import type { ComponentProps, ReactNode } from "react";
import { Animation } from "../../../components/look/Animation";
import { Button } from "../../../components/look/Button";
import { StatusCard } from "../../../components/look/StatusCard";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import type { Decision } from "./records";

interface IntroductionProps {
  animation: ComponentProps<typeof Animation>["name"];
  title: string;
  /** Says what the user can change after the approval. Ends with "Admin", since the institution's name follows. */
  later?: string;
  /** Whether the texts stand in a card. */
  notice?: boolean;
  application?: Decision;
  label: string;
  onPress: () => void;
  loading?: boolean;
  /** What the user has to choose before the button. */
  children?: ReactNode;
}

/** The name of the institution that the user has chosen. */
export const useAppName = () => (useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA).app_name;

/** Invites the user to apply for a role. If the administrators have rejected an earlier application, it says why. */
export function Introduction({ animation, title, later, notice, application, children, ...button }: IntroductionProps) {
  const app = useAppName();
  const rejected = application?.decision === "rejected";
  const first = `Setelah mengajukan Verifikasi, harap menghubungi Admin ${app} untuk mempercepat proses Verifikasi.`;
  const second = later && `${later} ${app}.`;
  return (
    <Box padding="m" gap="m">
      <Box alignItems="center">
        <Animation name={animation} width="66%" />
      </Box>
      {notice ? (
        <StatusCard type="info" title={title} message={[first, second].join("\n")} />
      ) : (
        <>
          <Text variant="title_2" accessibilityRole="header">
            {title}
          </Text>
          <Text variant="caption" textAlign="justify">
            {[first, second].filter(Boolean).join("\n\n")}
          </Text>
        </>
      )}
      {rejected && <Rejection remarks={application.decision_remarks} />}
      {children}
      <Button bgColor={rejected ? "danger" : "secondary"} {...button} />
    </Box>
  );
}

const Rejection = ({ remarks = "" }: { remarks?: string }) => (
  <Box gap="s">
    <Text variant="title_2" color="danger" textAlign="center">
      Verifikasi Anda Ditolak, Silahkan Verifikasi Ulang !
    </Text>
    <Text variant="bold" color="danger">{`Alasan : ${remarks}`}</Text>
  </Box>
);

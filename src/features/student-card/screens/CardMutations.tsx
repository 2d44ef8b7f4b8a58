import { useState } from "react";
import type { ScreenProps } from "../../../components/page/routes";
import { Modal } from "../../../components/window/Modal";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { useToday } from "../../../core/today";
import { type GuardianStudent, StudentGate } from "../../students";
import { AccountHistory, type MutationEntry } from "../../wallet";
import { LimitPanel } from "../LimitPanel";
import { cardMutations } from "../requests";

/** The payments to and from a pupil's card. */
export default ({ route }: ScreenProps<{ student_id: number | string }>) => (
  <StudentGate id={route.params.student_id}>{(santri) => <CardMutations santri={santri} />}</StudentGate>
);

function threeMonthsAgo() {
  const day = new Date();
  day.setMonth(day.getMonth() - 3);
  return day;
}

function CardMutations({ santri }: { santri: GuardianStudent }) {
  const { code } = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const days = { min: threeMonthsAgo(), max: useToday() };
  const [entry, setEntry] = useState<MutationEntry>();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  const account = { account_institution: code, account_no: santri.account_no };
  return (
    <>
      <AccountHistory
        call={(range, page) => cardMutations({ ...account, ...range }, page)}
        days={7}
        {...days}
        headColor="green"
        onPress={(item) => {
          setEntry(item);
          setOpen(true);
        }}
      >
        <LimitPanel santri={santri} />
      </AccountHistory>
      <Modal isVisible={open} onDissmiss={close}>
        <Box backgroundColor="white" padding="m" borderRadius="s">
          <Text variant="body_2">{entry?.trx_remarks}</Text>
        </Box>
      </Modal>
    </>
  );
}

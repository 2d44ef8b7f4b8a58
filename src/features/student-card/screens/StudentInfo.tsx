import { StatusCard } from "../../../components/look/StatusCard";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { withDashes } from "../../../helpers/text";
import type { GuardianStudent } from "../../students";
import { infoRows, othersOf } from "../info";

/** What the school knows about a pupil, and the pupil's other guardians. */
export default function StudentInfo({ route: { params: student } }: ScreenProps<GuardianStudent>) {
  const user = useAppSelector(({ main }) => main.user);
  const others = othersOf(student, user);
  return (
    <FormPage>
      {others.length > 0 && (
        <StatusCard
          type="info"
          title={`${others.length} Koneksi Lainnya`}
          message={others.map(({ user_name, user_phone }) => withDashes`• ${user_name} (${user_phone})`).join("\n")}
        />
      )}
      {infoRows(student).map(([label, text]) => (
        <Box key={label}>
          <Text variant="bold">{label}</Text>
          <Text variant="body_2">{text || "-"}</Text>
        </Box>
      ))}
    </FormPage>
  );
}

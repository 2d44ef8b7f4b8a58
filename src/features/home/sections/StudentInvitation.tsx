import { StyleSheet } from "react-native";
import { MainButton } from "../../../components/look/MainButton";
import { Picture } from "../../../components/look/Picture";
import { IS_KELVANO } from "../../../core/branchConfig";
import { navigate } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";

const picture = IS_KELVANO
  ? require("../../../assets/images/mbak_kelvano.png")
  : require("../../../assets/images/mbak.png");

/** Shown instead of the pupils' cards if there are none. Leads to the user's next step, such as signing in. */
export function StudentInvitation({ onAdd }: { onAdd: () => void }) {
  const { isLoggedIn, isApproved } = useUser();
  const step = !isLoggedIn
    ? {
        texts: ["Silahkan masuk atau mendaftar", `untuk melihat ${BRANCH_STUDENT_TYPE} Anda`],
        label: "Masuk",
        onPress: () => navigate("login"),
      }
    : !isApproved
      ? {
          texts: ["Silahkan Verifikasi Diri Anda", `untuk menambahkan ${BRANCH_STUDENT_TYPE}`],
          label: "Verifikasi",
          onPress: () => navigate("wallet"),
        }
      : { texts: [`Silahkan tambahkan ${BRANCH_STUDENT_TYPE} Anda`], label: "Tambah", onPress: onAdd };
  return (
    <Box flexDirection="row" borderRadius="m" marginHorizontal="m" backgroundColor="primaryLightest">
      <Picture source={picture} label="" style={styles.picture} />
      <Box flex={1} alignItems="center" paddingVertical="m" paddingRight="m">
        <Text variant="body_2" textAlign="center">{`Apakah anda wali ${BRANCH_STUDENT_TYPE}?`}</Text>
        {step.texts.map((text) => (
          <Text key={text} variant="bold" color="primary" textAlign="center">
            {text}
          </Text>
        ))}
        <MainButton label={step.label} containerStyle={{ marginTop: "m" }} onPress={step.onPress} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ picture: { width: 120, height: 148, borderRadius: 8, alignSelf: "flex-end" } });

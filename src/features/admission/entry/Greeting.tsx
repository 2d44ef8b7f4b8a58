import { ScrollView } from "react-native";
import { PSBIllustrations } from "../../../assets/illustrations/admission";
import { Tap } from "../../../components/look/Tap";
import { BRANCH_APP_DATA, IS_KELVANO } from "../../../core/branchConfig";
import { callCustomerCenter } from "../../../core/contact";
import { Box, Text } from "../../../core/theme";
import { BRANCH_STUDENT_TYPE } from "../../../settings/app";
import { RegistrationButton } from "./RegistrationButton";

export const Illustration = IS_KELVANO ? PSBIllustrations.psb_school : PSBIllustrations.psb_pesantren;

/** Welcomes a family that hasn't registered a child yet. */
export const Greeting = () => (
  <ScrollView
    contentContainerStyle={{ flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 16, gap: 16 }}
  >
    <Box width="60%" aspectRatio={1}>
      <Illustration width="100%" height="100%" />
    </Box>
    <Text variant="title_2" textAlign="center">
      {`Selamat datang calon ${BRANCH_STUDENT_TYPE} baru ${BRANCH_APP_DATA.name}`}
    </Text>
    <Text variant="body_2" textAlign="center">
      Bisa langsung mulai pendaftaran atau cek status pendaftaran dengan menekan tombol dibawah ini ya.
    </Text>
    <Box alignSelf="stretch">
      <RegistrationButton />
    </Box>
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" columnGap="xs">
      <Text variant="body_2">Ada pertanyaan?</Text>
      <Tap onPress={() => callCustomerCenter("Saya mau bertanya tentang PSB")} hitSlop={12}>
        <Text variant="bold" color="primary">
          Hubungi CS.
        </Text>
      </Tap>
    </Box>
  </ScrollView>
);

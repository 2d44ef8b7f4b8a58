import { Linking, ScrollView } from "react-native";
import { ILWakaf } from "../../../assets/icons/asset";
import { Button } from "../../../components/look/Button";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import { Header } from "../../../components/page/Header";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { callCustomerCenter, mailLink } from "../../../core/contact";
import { showToast } from "../../../core/messages";
import { goBack } from "../../../core/navigation";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";

/** Tells the user how to write to the institution, which takes wakaf itself. */
export default function Wakaf() {
  const { name, admin_email } = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const write = () =>
    Linking.openURL(mailLink(admin_email, "Wakaf", "Saya ingin Wakaf")).catch(() =>
      showToast("Tidak ada aplikasi email."),
    );
  return (
    <Container>
      <Header title="Wakaf" onPress={goBack} />
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>
        <Box flex={1} alignItems="center" justifyContent="center" gap="m">
          <ILWakaf />
          <Text variant="title_1" accessibilityRole="header">
            Ayoo Wakaf!!
          </Text>
          <Text variant="body_2" textAlign="center">
            {`Kini ${name} memiliki program wakaf secara online. Bertujuan memudahkan semua orang untuk menyerahkan harta yang ia miliki untuk kepentingan Umat Muslim`}
          </Text>
        </Box>
        <Button label="WhatsApp" secondary onPress={() => callCustomerCenter("Saya Ingin Tahu Wakaf")} />
        <MainButton label="Email" onPress={write} />
      </ScrollView>
    </Container>
  );
}

import { useLayoutEffect } from "react";
import { Icons } from "../../../../components/look/Icons";
import { Row } from "../../../../components/look/Row";
import { Container } from "../../../../components/page/Container";
import type { ScreenProps } from "../../../../components/page/routes";
import { BRANCH_APP_DATA } from "../../../../core/branchConfig";
import { useAppSelector } from "../../../../core/store";
import { Box, inks } from "../../../../core/theme";
import { DeviceUserMenu } from "../DeviceUserMenu";

/** The first page of a gate. From here the user marks everybody who passes, or the pupils of an activity. */
export default function StationHome({ navigation }: ScreenProps) {
  const name = useAppSelector(({ main }) => main.pesantren?.app_name) ?? BRANCH_APP_DATA.app_name;
  useLayoutEffect(() => {
    navigation.setOptions({ title: `${name} e-Absensi`, headerRight: () => <DeviceUserMenu /> });
  }, [navigation, name]);
  const general = { eAttendanceURLType: "general", type: "attendance" } as const;
  return (
    <Container backgroundColor="background" statusBarStyle="dark-content" statusBarBgColor="white">
      <Box padding="m" gap="m">
        <MenuRow
          title="Absensi Umum"
          onPress={() => navigation.navigate("attendance", { screen: "participant", params: general })}
        />
        <MenuRow title="Kegiatan Sekolah" onPress={() => navigation.navigate("event")} />
      </Box>
    </Container>
  );
}

const MenuRow = (props: { title: string; onPress: () => void }) => (
  <Row
    titleVariant="bold"
    minHeight={75}
    borderRadius="s"
    right={<Icons.Feather name="chevron-right" size={20} color={inks.text} />}
    {...props}
  />
);

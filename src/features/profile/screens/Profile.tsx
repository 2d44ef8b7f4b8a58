import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { ScrollView } from "react-native";
import { Divider } from "../../../components/look/Divider";
import { Container } from "../../../components/page/Container";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Text } from "../../../core/theme";
import { useAppVersion } from "../../../core/version";
import { EditSheet } from "../EditSheet";
import { LogoutSheet } from "../LogoutSheet";
import { Menu } from "../Menu";
import { menuOf } from "../menuRows";
import { ProfileHeader } from "../ProfileHeader";
import { refreshProfile, useProfileChanges } from "../useProfileChanges";

export default function Profile() {
  const institution = useAppSelector(({ main }) => main.pesantren);
  const unread = useAppSelector(({ main }) => main.unread_notifications);
  const version = useAppVersion();
  const changes = useProfileChanges();
  const [sheet, setSheet] = useState<"edit" | "logout">();
  const close = () => setSheet(undefined);
  useFocusEffect(useCallback(refreshProfile, []));

  return (
    <Container safeAreaEdges={["top"]}>
      <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={refreshProfile} />}>
        <ProfileHeader changes={changes} onEdit={() => setSheet("edit")} />
        <Divider marginBottom="s" />
        <Menu groups={menuOf(institution, unread, () => setSheet("logout"))} />
        <Text variant="bold" color="greyText" textAlign="center" marginTop="l">
          {BRANCH_APP_DATA.app_name} App
        </Text>
        <Text variant="caption" color="greyText" textAlign="center" marginBottom="l">
          Versi {version}
        </Text>
      </ScrollView>
      <EditSheet visible={sheet === "edit"} onClose={close} changes={changes} />
      <LogoutSheet visible={sheet === "logout"} onClose={close} />
    </Container>
  );
}

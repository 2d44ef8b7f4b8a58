import { useState } from "react";
import { Rows } from "../../../components/list/Rows";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import { FeatureTitle } from "../../../components/page/FeatureTitle";
import { Loaded } from "../../../components/page/Loaded";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { ScrollView } from "../../../components/page/ScrollView";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { navigate } from "../../../core/navigation";
import { refresh, useList } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { Login } from "../../account";
import { DonationItem } from "../DonationItem";
import { campaignList } from "../requests";

/** The first screen, with the ways to give: zakat, wakaf and donations. */
export default function Home() {
  const { isLoggedIn } = useUser();
  const { app_name, name } = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const [signingIn, setSigningIn] = useState(false);
  const read = useList({ ...campaignList(), params: { pagination: true, page: 0, size: 4 }, showError: false });

  const button = (label: string, visitors: string, open: () => void) => (
    <MainButton label={isLoggedIn ? label : visitors} onPress={isLoggedIn ? open : () => setSigningIn(true)} />
  );
  return (
    <Container>
      <ScrollView
        contentContainerStyle={{ padding: 16, gap: 24 }}
        refreshControl={<RefreshControl refreshing={read.isFetching} onRefresh={() => refresh("donation_list")} />}
      >
        <Box gap="s">
          <FeatureTitle title="Zakat" />
          <Text variant="body_2">{`Lebih mudah menunaikan zakat dengan aplikasi ${app_name}.`}</Text>
          {button("Zakat Sekarang", "Masuk untuk Berzakat", () => navigate("zakat"))}
        </Box>
        <Box gap="s">
          <FeatureTitle title="Wakaf" />
          <Text variant="body_2">{`Mari berwakaf untuk kebaikan dan keperluan ${name}.`}</Text>
          {button("Wakaf Sekarang", "Masuk untuk Berwakaf", () => navigate("wakaf"))}
        </Box>
        <Box gap="m">
          <FeatureTitle
            title="Donasi"
            {...(isLoggedIn && { rightText: "Lihat Riwayat", onPress: () => navigate("donation_history") })}
          />
          <Loaded read={read}>
            {(campaigns) =>
              campaigns.length ? (
                <>
                  <Rows of={campaigns}>
                    {(item) => <DonationItem item={item} onPress={() => navigate("donation_detail", { item })} />}
                  </Rows>
                  <MainButton label="Lihat Semua Donasi" onPress={() => navigate("donation")} />
                </>
              ) : (
                <Text variant="body_2">{"Belum ada Donasi yang tersedia. "}</Text>
              )
            }
          </Loaded>
        </Box>
      </ScrollView>
      <Login show={signingIn} setShow={setSigningIn} />
    </Container>
  );
}

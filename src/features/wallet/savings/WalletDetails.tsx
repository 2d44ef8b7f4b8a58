import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { ScrollView } from "react-native";
import { Rows } from "../../../components/list/Rows";
import { Carousel } from "../../../components/look/Carousel";
import { itemAt } from "../../../components/look/loop";
import { Spacing } from "../../../components/look/Spacing";
import { TextPlaceholder } from "../../../components/look/TextPlaceholder";
import { Container } from "../../../components/page/Container";
import { Failed } from "../../../components/page/Failed";
import { FeatureTitle } from "../../../components/page/FeatureTitle";
import { RefreshControl } from "../../../components/page/RefreshControl";
import { navigate } from "../../../core/navigation";
import { refresh, useList, useQuery } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { VerificationInfo } from "../../verification";
import { MutationHead, MutationItem } from "../history/MutationItem";
import type { SavingsAccount } from "../records";
import { latestMutations, savingsAccounts, savingsProducts, unpaidDeposits } from "../requests";
import { CARD, CardFace } from "./CardFace";
import { cardsOf, inPlace } from "./cards";
import { MoneyMenu } from "./MoneyMenu";
import { SocialFunds } from "./SocialFunds";
import { UnpaidRow } from "./UnpaidRow";

const quiet = { loginedOnly: true, showError: false };

/** The wallet's first screen: a card for each savings account, and below it what belongs to the card in view. */
export default function WalletDetails() {
  const { isApproved } = useUser();
  const [current, setCurrent] = useState(0);
  const products = useList({ ...savingsProducts(), ...quiet });
  const accounts = useQuery({ ...savingsAccounts(), ...quiet, select: inPlace });
  const unpaid = useList({ ...unpaidDeposits(), ...quiet });
  useFocusEffect(useCallback(() => refresh("status"), []));

  const loaded = products.data !== undefined && accounts.data !== undefined;
  const cards = loaded ? cardsOf(products.data ?? [], accounts.data ?? []) : [];
  const card = cards[current] ?? cards[0];
  const reads = [products, accounts, unpaid];
  const failed = !loaded && reads.slice(0, 2).some(({ error, isFetching }) => error && !isFetching);
  const usable = isApproved && card?.account;

  return (
    <Container>
      <ScrollView
        contentContainerStyle={{ paddingBottom: 40 }}
        refreshControl={
          <RefreshControl
            refreshing={reads.some(({ isFetching }) => isFetching)}
            onRefresh={() => refresh("wallets", "user_wallets", "latest_mutation", "unpaid", "status")}
          />
        }
      >
        <Box height={CARD.height + 20} marginTop="s">
          {failed && (
            <Failed onRetry={() => refresh("wallets", "user_wallets")} error={products.error ?? accounts.error} />
          )}
          {cards.length === 1 && card && <CardFace {...card} />}
          {cards.length > 1 && (
            <Carousel
              height={CARD.height + 20}
              data={cards}
              itemKey="code"
              renderItem={(shown) => <CardFace {...shown} />}
              onIndexChanged={(page) => setCurrent(itemAt(page, cards.length))}
            />
          )}
        </Box>
        {usable && <MoneyMenu account_no={usable.no_savings} />}
        {!usable && (loaded || !isApproved) && (
          <Box paddingBottom="m">
            <Text variant="body_2" color="greyDark" textAlign="justify" padding="m">
              {card?.description}
            </Text>
            <VerificationInfo />
          </Box>
        )}
        {!!unpaid.data?.length && <UnpaidRow count={unpaid.data.length} />}
        {usable && <LatestMutations account={usable} />}
        <Spacing />
        <SocialFunds />
      </ScrollView>
    </Container>
  );
}

function LatestMutations({ account: { no_savings: account_no } }: { account: SavingsAccount }) {
  const account_institution = useAppSelector(({ main }) => main.pesantren?.code) ?? "";
  const { data, isLoading, error, refetch } = useList({
    ...latestMutations({ account_institution, account_no }),
    loginedOnly: true,
  });
  return (
    <>
      <Spacing />
      <Box paddingHorizontal="m" paddingTop="s">
        <FeatureTitle title="Mutasi Terakhir" chevron onPress={() => navigate("mutation", { account_no })} />
      </Box>
      <MutationHead />
      <Rows of={data}>
        {(item) => (
          <MutationItem
            item={item}
            creditColor="#52A9A4"
            onPress={() => navigate("Detail Transaksi", { data: item })}
          />
        )}
      </Rows>
      {error && !data && <Failed onRetry={refetch} error={error} />}
      {!data?.length && !isLoading && !error && (
        <Box paddingBottom="l">
          <TextPlaceholder text="Belum ada mutasi." />
        </Box>
      )}
    </>
  );
}

import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Accordion, type AccordionSection } from "../../../components/look/Accordion";
import { Picture } from "../../../components/look/Picture";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import type { ScreenProps } from "../../../components/page/routes";
import { isLeftOut } from "../../../core/branchConfig";
import { showToast } from "../../../core/messages";
import { goBack, navigate } from "../../../core/navigation";
import { useQuery } from "../../../core/queries";
import { isOne } from "../../../core/roles";
import { store } from "../../../core/store";
import { onBlocked, useUser } from "../../../core/user";
import type { TransferDestination } from "../records";
import { transferDestinations } from "../requests";
import { getCode, sectionsOf } from "./sections";

function choose(dest: TransferDestination, { title }: AccordionSection<TransferDestination>) {
  if (store.getState().api.mode === "dev") showToast("Tidak diperkenankan melakukan transfer saldo akun demo.");
  else if (dest.type === "wallets") {
    const service = { ...dest, code: getCode(dest.value) };
    navigate("main", {
      screen: "loket",
      params: { screen: "E-Wallet", initial: isLeftOut("loket"), params: { service } },
    });
  } else navigate("Tarik Tabungan", { dest, title });
}

/** Lets the user choose where to send money. */
export default function TransferList(_: ScreenProps<{ dest?: object } | undefined>) {
  const { user } = useUser();
  const destinations = useQuery({ ...transferDestinations(), showError: false });

  const blocked = isOne(user?.moneyout_blocked);
  useFocusEffect(
    useCallback(() => {
      if (!blocked) return;
      onBlocked();
      goBack();
    }, [blocked]),
  );

  return (
    <Container>
      <Loaded read={destinations}>
        {(rows) => (
          <ScrollView contentContainerStyle={styles.list}>
            <Accordion
              sections={sectionsOf(rows)}
              renderRow={(row, section) => (
                <Row
                  left={<Picture source={row.icon} label="" fit="contain" style={styles.logo} />}
                  title={row.name}
                  titleVariant="body_1"
                  onPress={() => choose(row, section)}
                />
              )}
            />
          </ScrollView>
        )}
      </Loaded>
    </Container>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16 },
  logo: { width: 36, height: 36 },
});

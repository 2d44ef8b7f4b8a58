import { useState } from "react";
import { ScrollView } from "react-native";
import { Container } from "../../../components/page/Container";
import { Loaded } from "../../../components/page/Loaded";
import { RefreshControl } from "../../../components/page/RefreshControl";
import type { ScreenProps } from "../../../components/page/routes";
import { refresh } from "../../../core/queries";
import { BaseSavings } from "../home/BaseSavings";
import { Investments } from "../home/Investments";
import { MemberChooser } from "../home/MemberChooser";
import { News } from "../home/News";
import { Pockets } from "../home/Pockets";
import { Summary } from "../home/Summary";
import { useMember } from "../useMember";

const READS = [
  "koperasi_status",
  "koperasi_settings",
  "koperasi_news",
  "koperasi_statistics",
  "koperasi_saving_list",
  "koperasi_saving_example",
];

/** The cooperative's home: what a member has there, and the ways to its other screens. */
export default function Home({ navigation }: ScreenProps) {
  const [selected, setSelected] = useState(0);
  const { read, members, member } = useMember(selected);
  return (
    <Container safeAreaEdges={["top", "bottom"]}>
      <MemberChooser
        members={members}
        selected={selected}
        onSelect={setSelected}
        onAdd={() => navigation.navigate("register", { another: true })}
      />
      <ScrollView refreshControl={<RefreshControl refreshing={read.isFetching} onRefresh={() => refresh(...READS)} />}>
        <Loaded read={{ ...read, data: member }}>
          {(data) => (
            <>
              <Summary
                member={data}
                onProfile={() => navigation.navigate("profile", { data })}
                onLoan={() => navigation.navigate("loan")}
              />
              <BaseSavings member={data} />
              <Pockets
                selected={selected}
                onAll={() => navigation.navigate("saving_list", { user: selected })}
                onAdd={() => navigation.navigate("saving_form")}
                onOpen={(pocket) => navigation.navigate("saving", { data: pocket })}
              />
            </>
          )}
        </Loaded>
        <Investments
          selected={selected}
          onAll={() => navigation.navigate("investment_list", { user: selected })}
          onOpen={(opened) => navigation.navigate("investment_details", opened)}
        />
        <News />
      </ScrollView>
    </Container>
  );
}

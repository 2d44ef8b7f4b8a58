import { useState } from "react";
import { LineField } from "../../../components/form/LineField";
import { Button } from "../../../components/look/Button";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { Tabs } from "../../../components/page/Tabs";
import { goBack } from "../../../core/navigation";
import { useAppDispatch } from "../../../core/store";
import { Box } from "../../../core/theme";
import { rupiah, toMoney } from "../../../helpers/money";
import { withDashes } from "../../../helpers/text";
import { isDemoPayment } from "../../wallet";
import { addValue, deleteSaving } from "../pockets";
import { deposit, withdrawal } from "../requests";
import { PocketSide } from "../savings/PocketSide";
import { Question } from "../savings/Question";
import { SavingPin } from "../savings/SavingPin";
import { type OpenedPocket, usePocket } from "../savings/usePocket";

const ways = [
  { name: "Tambah", account: "Saldo Tabungan", field: "Nominal Penambahan", signs: ["-", "+"], arrow: "arrow-down" },
  {
    name: "Tarik",
    account: "Saldo Simpanan Sukarela",
    field: "Nominal Penarikan",
    signs: ["+", "-"],
    arrow: "arrow-up",
  },
] as const;

/** Moves money between the savings account and one pocket, or ends the pocket. */
export default function Saving({ route }: ScreenProps<{ data: OpenedPocket }>) {
  const { name, code, value, balance, member_id } = usePocket(route.params.data);
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState("");
  const [asking, setAsking] = useState<"Tambah" | "Tarik">();
  const [closing, setClosing] = useState<"asked" | "sure">();
  const closes = closing === "sure";
  const amount = closes ? value : rupiah(typed);

  const pocket = {
    member_id,
    saving_type: "saving_from_user",
    saving_name: name,
    saving_description: "",
    saving_name_code: code || undefined,
  } as const;
  const leave = () => {
    setAsking(undefined);
    setClosing(undefined);
  };
  const ask = (way: "Tambah" | "Tarik") => isDemoPayment() || setAsking(way);
  return (
    <Container>
      <Tabs
        tabs={ways.map(({ name: way, account, field, signs, arrow }) => ({
          name: way,
          content: (
            <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>
              <Box backgroundColor="greyLighter" borderRadius="s" padding="m" gap="s">
                <PocketSide title={account} balance={balance} sign={signs[0]} amount={amount} />
                <Icons.Feather name={arrow} size={20} color="gray" />
                <PocketSide
                  title={withDashes`Saldo Simpanan ${name}`}
                  balance={value}
                  sign={signs[1]}
                  amount={amount}
                />
              </Box>
              <LineField label={field} number dotted value={typed} setValue={setTyped} />
              <MainButton label={way} disabled={way === "Tarik" && value <= 0} onPress={() => ask(way)} />
              {/* At the end of the page, but never over the button above when the keyboard leaves little room. */}
              <Button
                label="Hapus Simpanan"
                bgColor="danger"
                icon={<Icons.Feather name="trash-2" size={18} color="white" />}
                onPress={() => isDemoPayment() || setClosing("asked")}
                style={{ marginTop: "auto" }}
              />
            </ScrollView>
          ),
        }))}
      />
      <Question
        isVisible={closing === "asked"}
        title="Hapus simpanan?"
        yes="Hapus"
        yesColor="danger"
        onNo={() => setClosing(undefined)}
        onYes={() => {
          setClosing("sure");
          setAsking("Tarik");
        }}
      />
      <SavingPin
        asking={asking === "Tambah"}
        setAsking={leave}
        call={(pin) => deposit({ ...pocket, saving_value: amount }, pin)}
        name={`Penambahan Simpanan ${name} ${toMoney(amount)}`}
        done={(reply) => dispatch(addValue({ name, value: amount, code: reply?.saving?.saving_name_code }))}
        show={goBack}
      />
      <SavingPin
        asking={asking === "Tarik"}
        setAsking={leave}
        call={(pin) => withdrawal({ ...pocket, withdrawal_value: amount, close: closes ? 1 : 0 }, pin)}
        name={`Penarikan Simpanan ${name} ${toMoney(amount)}`}
        done={() => closes && dispatch(deleteSaving({ name, value }))}
        show={goBack}
      />
    </Container>
  );
}

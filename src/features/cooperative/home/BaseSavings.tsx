import { useState } from "react";
import { Images } from "../../../assets/illustrations/cooperative";
import { LineField } from "../../../components/form/LineField";
import { MainButton } from "../../../components/look/MainButton";
import { SuccessModal } from "../../../components/window/SuccessModal";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useQuery } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import { Box, Text } from "../../../core/theme";
import { formatDateTime, readDateTime } from "../../../helpers/dates";
import { rupiah, toMoney } from "../../../helpers/money";
import { isDemoPayment } from "../../wallet";
import type { CoopMember } from "../records";
import { coopSettings, deposit } from "../requests";
import { Question } from "../savings/Question";
import { SavingPin } from "../savings/SavingPin";
import { Owed, sharesOf } from "./Owed";
import { SavingTile } from "./SavingTile";

type Kind = "saving_primary_mandatory" | "saving_special";

/** The three savings that every member has, with buttons to pay into them. */
export function BaseSavings({ member }: { member: CoopMember }) {
  const { saving_primary, saving_mandatory, saving_mandatory_due, saving_deposit, saving_deposit_maturity } = member;
  const settings = useQuery({ ...coopSettings(), loginedOnly: true });
  const { app_name } = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const [kind, setKind] = useState<Kind>("saving_special");
  const [step, setStep] = useState<"amount" | "pin" | "paid">();
  const [amount, setAmount] = useState("");
  const [primary, mandatory] = settings.data ?? [];
  const voluntary = kind === "saving_special";

  const open = (wanted: Kind) => {
    setKind(wanted);
    setAmount("");
    setStep("amount");
  };
  const maturity = readDateTime(saving_deposit_maturity);
  return (
    <Box padding="m" gap="m">
      <Text variant="title_2">Simpanan</Text>
      <Box backgroundColor="greyLighter" borderRadius="s" padding="m" gap="m">
        <Box flexDirection="row" flexWrap="wrap" gap="m">
          <SavingTile Image={Images.pokok} color="seagreen" name="Pokok" value={saving_primary} owed={primary?.value} />
          <SavingTile
            Image={Images.wajib}
            color="#4BA84A"
            name="Wajib"
            value={saving_mandatory}
            owed={mandatory?.value}
          >
            {!!saving_mandatory_due && (
              <Text variant="caption">{`Jatuh Tempo ${formatDateTime(saving_mandatory_due, "MM/YYYY")}`}</Text>
            )}
          </SavingTile>
        </Box>
        <Owed member={member} read={settings} onPay={() => open("saving_primary_mandatory")} />
      </Box>
      <Box backgroundColor="greyLighter" borderRadius="s" padding="m" gap="m">
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="m">
          <SavingTile Image={Images.sukarela} color="crimson" name="Sukarela" value={saving_deposit} />
          <MainButton label="Tambah" onPress={() => open("saving_special")} />
        </Box>
        {maturity && (
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
            <Text variant="caption" flexShrink={1}>{`Jatuh tempo ${formatDateTime(maturity, "DD-MM-YYYY")}`}</Text>
            <MainButton label="+ Tambah" disabled={maturity > new Date()} onPress={() => open("saving_special")} />
          </Box>
        )}
      </Box>
      <Question
        isVisible={step === "amount"}
        title={
          voluntary
            ? "Tambah Simpanan Sukarela?"
            : `Bayar Simpanan Pokok dan Wajib sebesar ${toMoney(sharesOf(settings.data))}?`
        }
        yes="Bayar"
        onNo={() => setStep(undefined)}
        onYes={() => setStep(isDemoPayment() ? undefined : "pin")}
      >
        {voluntary && <LineField label="Nominal Penambahan" number dotted value={amount} setValue={setAmount} />}
        <Text variant="body_2">{`Pembayaran akan memotong saldo tabungan ${app_name}.`}</Text>
      </Question>
      <SavingPin
        asking={step === "pin"}
        setAsking={() => setStep(undefined)}
        call={(pin) =>
          deposit({ member_id: member.id, saving_type: kind, saving_value: amount ? rupiah(amount) : undefined }, pin)
        }
        name={`Penambahan saldo simpanan${amount && ` ${toMoney(amount)}`}`}
        show={() => setStep("paid")}
      />
      <SuccessModal
        show={step === "paid"}
        setShow={() => setStep(undefined)}
        content={
          <Box gap="m" width="100%">
            <Text variant="bold" textAlign="center">
              Penambahan saldo simpanan berhasil!
            </Text>
            <MainButton label="Oke" onPress={() => setStep(undefined)} />
          </Box>
        }
      />
    </Box>
  );
}

import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useList, useQuery } from "../../../core/queries";
import { useThere } from "../../../core/useThere";
import { toMoney } from "../../../helpers/money";
import { studentLinks } from "../../students";
import { pay } from "../pin/pay";
import type { Transaction } from "../records";
import { savingsBalance } from "../requests";
import { displayName } from "./recipient";
import { type Transfer, transferRequest } from "./requests";

const quiet = { loginedOnly: true, showError: false };

/** Sends transfers, and what the form needs to know of the sender. */
export function useCashout(number: string) {
  const { data: balance } = useQuery({ ...savingsBalance(), ...quiet });
  const { data: students } = useList({ ...studentLinks(), ...quiet });
  const [isLoading, setLoading] = useState(false);
  const giveWay = useGivingWay();

  /** What the form shows at this moment is what is sent, however long the PIN takes. */
  const send = async (transfer: Transfer, pin: string) => {
    setLoading(true);
    const options = {
      name: `Transfer ${toMoney(transfer.quote.amount)} ke ${displayName(transfer.recipient) ?? transfer.dest.name}`,
      done: (data: Transaction | null) =>
        data?.trx_code ? giveWay("Detail Transaksi", { data }) : giveWay("mutation"),
    };
    // The pad has closed with the PIN, so that nobody waits for the outcome but this form.
    await pay(transferRequest(transfer, pin), options, {
      onSettled: ({ end }) => {
        setLoading(false);
        if (end === "unknown") giveWay("mutation");
      },
    });
  };

  return {
    balance,
    isLoading,
    isWali: !!students?.some(({ account_nis }) => !!number && String(account_nis) === number),
    send,
  };
}

/**
 * Puts another screen in the place of this one, also while something lies on top of it: the way back from a transfer
 * never leads to its button. False when the user has left the screen.
 */
function useGivingWay() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  const there = useThere();
  return (name: string, params?: object): boolean => {
    if (!there.current) return false;
    const target = navigation.getState()?.key;
    navigation.dispatch({ ...StackActions.replace(name, params), source, target });
    return true;
  };
}

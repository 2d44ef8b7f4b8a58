import { replace } from "../../core/navigation";
import type { ScreenProps } from "./routes";
import { Success } from "./Success";

const history = {
  screen: "home",
  // The stacks' first screens lie below, as if one had walked there.
  params: { screen: "wallet", initial: false, params: { screen: "mutation", initial: false } },
} as const;

/** After a payment: on to the account's history. */
export default ({ route }: ScreenProps<{ text?: string } | undefined>) => (
  <Success text={route.params?.text} buttonText="Lihat Riwayat" buttonPress={() => replace("main", history)} />
);

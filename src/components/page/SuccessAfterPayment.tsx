import { replace } from "../../core/navigation";
import type { ScreenProps } from "./routes";
import { Success } from "./Success";

const history = {
  screen: "home",
  // `initial: false` puts the stacks' first screens below the history, so that the user can go back to them.
  params: { screen: "wallet", initial: false, params: { screen: "mutation", initial: false } },
} as const;

/** Shown after a payment. Its button opens the account's history. */
export default ({ route }: ScreenProps<{ text?: string } | undefined>) => (
  <Success text={route.params?.text} buttonText="Lihat Riwayat" buttonPress={() => replace("main", history)} />
);

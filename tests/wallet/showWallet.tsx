import type { User } from "../../src/core/records";
import { walletRoutes } from "../../src/features/wallet/routes";
import { opened, showScreen, signIn } from "../showScreen";

interface Opening {
  params?: object;
  /** Fields that replace those of the person's record. */
  changes?: Partial<User>;
  /** The wallet's routes that show only their name and parameters. Those of other features always do so. */
  stubs?: (keyof typeof walletRoutes)[];
}

/** Opens one of the wallet's screens for one of the made-up people. */
export function showWallet(phone: string, route: keyof typeof walletRoutes, opening: Opening = {}): User {
  const { params, changes, stubs = [] } = opening;
  const { [route]: first, ...others } = walletRoutes;
  const neighbours = opened("main", "loket", "student", "donation", ...stubs);
  const user = signIn(phone, changes);
  showScreen({ [route]: { ...first, initialParams: params }, ...others, ...neighbours });
  return user;
}

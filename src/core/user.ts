import { shallowEqual } from "react-redux";
import { hideFloatingToast, showFailure, showFloatingToast, showToast } from "./messages";
import { navigate } from "./navigation";
import { refresh } from "./queries";
import type { User } from "./records";
import { useAppSelector } from "./store";

const phoneVerified = (user?: User) => user?.verification === "phone" || user?.verification === "both";

/** Why the user can't act yet; empty when nothing stands in the way. */
function blockingMessage(user?: User): string {
  if (!user) return "Silahkan masuk terlebih dahulu.";
  if (user.account_status !== "active") return "Akun Anda tidak aktif.";
  if (user.account_kyc !== "approved") return "Silahkan Verifikasi Diri Anda.";
  if (!phoneVerified(user)) return "Silahkan verifikasi nomor HP Anda.";
  return "";
}

export function useUser() {
  const { user, ...roles } = useAppSelector(
    ({ main: { user, userRoles, userFeatures, userProfessions } }) => ({
      user,
      userRoles,
      userFeatures,
      userProfessions,
    }),
    shallowEqual,
  );
  const userMessage = blockingMessage(user);
  return {
    user,
    isLoggedIn: !!user,
    isApproved: user?.account_kyc === "approved",
    isRejected: user?.account_kyc === "rejected",
    isWaiting: user?.account_kyc === "waiting",
    isNotKYC: user?.account_kyc === "inexist",
    isVerified: phoneVerified(user),
    isNotVerified: !!user && !user.verification,
    balance: user?.eva_balance,
    userMessage,
    /** What a button should run: the action, or a toast that says why it can't. */
    checkAction: <Action extends () => void>(action: Action) => (userMessage ? () => showToast(userMessage) : action),
    refreshUser: () => refresh("status"),
    ...roles,
  };
}

/**
 * Tells a visitor that a feature needs a sign-in. The button opens the sign-in, or runs `customPress`. If that gives
 * false, since its page has closed meanwhile, the sign-in opens all the same.
 */
export function onNotLogined({ customPress = () => false }: { customPress?: () => unknown } = {}) {
  const onPress = () => {
    hideFloatingToast();
    if (customPress() === false) navigate("login");
  };
  showFloatingToast({
    type: "error",
    text1: "Fitur tidak dapat diakses.",
    text2: "Silahkan Masuk/Daftar Terlebih Dahulu.",
    props: { showCloseButton: true, customButton: { title: "Masuk", onPress } },
  });
}

/** Tells a user why they can't pay: the institution has blocked their outgoing money. */
export const onBlocked = () =>
  showFailure(
    "Akun anda sedang dalam pengawasan karena terdapat aktivitas yang tidak wajar. Silahkan hubungi Admin untuk informasi lebih detail.",
  );

export const onNotVerifed = () =>
  showFailure("Silahkan Verifikasi Diri terlebih dahulu dengen mengklik Verifikasi Diri");

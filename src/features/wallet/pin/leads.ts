import { isLeftOut } from "../../../core/branchConfig";
import { closeAlert, showAlert } from "../../../core/messages";
import { navigate, push } from "../../../core/navigation";
import { userNow } from "../../../core/request";
import { store } from "../../../core/store";

/** Acts once the pad has left the screen, unless the session has ended by then. */
function afterPad(act: () => void, milliseconds: number): void {
  const payer = userNow();
  setTimeout(() => userNow() === payer && act(), milliseconds);
}

/** Opens "Lupa PIN" over the profile. */
export const forgotPin = () =>
  afterPad(() => {
    push("main", { screen: "profile" });
    push("main", { screen: "profile", params: { screen: "Lupa PIN" } });
  }, 1000);

/** Who isn't verified yet gets to the wallet's home, which leads on from there. */
function topUp(): void {
  const { user } = store.getState().main;
  closeAlert();
  const inWallet =
    user?.account_kyc === "approved"
      ? ({ screen: "Sumber Dana", initial: false, params: { account_no: user.eva ?? "" } } as const)
      : ({ screen: "home", pop: true } as const);
  // The tab's own first page stays under it, where there is one.
  navigate("main", { screen: "loket", params: { screen: "wallet", initial: isLeftOut("loket"), params: inWallet } });
}

/** The alert host shows one thing at a time: the pad has to leave it first. */
const ask = (question: Parameters<typeof showAlert>[0]) =>
  afterPad(() => showAlert({ alertType: "warning", leftBtnLabel: "Batal", ...question }), 500);

export const offerTopUp = () =>
  ask({
    title: "Saldo Anda tidak mencukupi.",
    message: "Isi Saldo anda terlebih dahulu agar dapat melanjutkan traksaksi ini",
    btnLabel: "Isi Saldo",
    onPress: topUp,
  });

export const offerReset = (onCancel?: () => void) =>
  ask({
    title: "PIN yang anda masukkan salah.",
    message: "Anda telah melakukan 3x percobaan pin, apakah anda ingin mereset PIN anda ?",
    btnLabel: "Reset PIN",
    onPress: () => {
      closeAlert();
      forgotPin();
    },
    onDismiss: onCancel,
  });

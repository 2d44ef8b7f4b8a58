import { useState } from "react";
import { FadeIn } from "../../../components/look/FadeIn";
import { goBack } from "../../../core/navigation";
import { introScreens } from "../../verification";
import { CredentialForm } from "../CredentialForm";
import { type CardHolder, cardPin, newPin } from "../changes";

interface CreatePINScreenProps {
  santri?: CardHolder;
  /** Any other value than "screen" means that the screen stands in a window that `setShow` closes. */
  type?: string;
  setShow?: (show: boolean) => void;
}

/** First explains why a PIN matters, then shows the form for a new PIN. */
export default function CreatePINScreen({ santri, type = "screen", setShow }: CreatePINScreenProps) {
  const [introducing, setIntroducing] = useState(true);
  const leave = () => (type === "screen" ? goBack() : setShow?.(false));
  const { IntroPIN, IntroPINSantri } = introScreens;
  if (introducing)
    return santri ? (
      <IntroPINSantri setFinish={setIntroducing} />
    ) : (
      <IntroPIN setFinish={setIntroducing} onCancel={leave} />
    );
  return (
    <FadeIn style={{ flex: 1 }}>
      <CredentialForm change={santri ? cardPin(santri) : newPin} leave={leave} wait={1000} />
    </FadeIn>
  );
}

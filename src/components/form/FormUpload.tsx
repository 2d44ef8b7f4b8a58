import { useState } from "react";
import { showToast } from "../../core/messages";
import { onSelectFile } from "../capture/pickAndUpload";
import { Loading } from "../page/Loading";
import TextFormInput, { type TextFormInputProps } from "./TextFormInput";
import { useChosen } from "./useChosen";

interface FormUploadProps extends TextFormInputProps {
  onUpload?: (address: string) => void;
}

/** A document or picture that a form holds by its address. Whatever fails leaves the one that is there. */
export function FormUpload({ onUpload, ...props }: FormUploadProps) {
  const { bound, value, choose } = useChosen(props);
  const [busy, setBusy] = useState(false);
  const [picked, setPicked] = useState({ name: "", url: "" });

  const pick = async () => {
    try {
      const type = ["application/pdf", "image/*"];
      const [file] = await onSelectFile({ fileLocation: "ppdb", type, onPicked: () => setBusy(true) });
      if (!file?.url) return;
      setPicked({ name: file.name, url: file.url });
      choose(file.url);
      onUpload?.(file.url);
    } catch (error) {
      // The second of two quick taps: the first one's window is about to open.
      if ((error as { code?: string }).code === "ERR_PICKING_IN_PROGRESS") return;
      showToast("Dokumen tidak dapat dibuka.", { colorVariant: "danger" });
    } finally {
      setBusy(false);
    }
  };
  const shown = value && value === picked.url ? picked.name : String(value ?? "");
  return (
    <>
      <TextFormInput {...props} {...bound} outerValue={shown} onPress={busy ? () => {} : pick} />
      <Loading loading={busy} />
    </>
  );
}

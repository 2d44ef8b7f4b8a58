import { useState } from "react";
import { TextInput } from "../../../components/form/TextInput";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { useMutation } from "../../../core/mutations";
import { refresh } from "../../../core/queries";
import { useLeave } from "../../../core/useLeave";
import { plainText } from "../../../helpers/typed";
import { findRegistrant } from "../requests";

/** Finds a registration by its number. The service also adds it to the user's list. */
export default function Check({ navigation }: ScreenProps) {
  const [number, setNumber] = useState("");
  const leave = useLeave();
  const [find, { isLoading }] = useMutation({
    ...findRegistrant(plainText(number)),
    method: "get",
    onSuccess: () => {
      refresh("ppdb_student_list");
      leave(() => navigation.popTo("home"));
    },
  });
  return (
    <FormPage>
      <TextInput
        title="Nomor Pendaftaran (NIP)"
        bordered
        value={number}
        onChangeText={setNumber}
        autoCapitalize="none"
      />
      <MainButton label="Lanjutkan" loading={isLoading} onPress={() => find()} />
    </FormPage>
  );
}

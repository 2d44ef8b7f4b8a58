import { useState } from "react";
import { LineField } from "../../../components/form/LineField";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import { goBack } from "../../../core/navigation";
import { useAppDispatch } from "../../../core/store";
import { addSaving } from "../pockets";

/** Names a new pocket. Only this phone knows the pocket until the first deposit. */
export default function SavingForm() {
  const dispatch = useAppDispatch();
  const [name, setName] = useState("");
  const create = () => {
    dispatch(addSaving({ name, value: 0 }));
    goBack();
  };
  return (
    <FormPage>
      <LineField label="Nama Simpanan" value={name} setValue={setName} />
      <MainButton label="Buat Simpanan" onPress={create} />
    </FormPage>
  );
}

import { useState } from "react";
import { LineField } from "../../../components/form/LineField";
import { Rows } from "../../../components/list/Rows";
import { MainButton } from "../../../components/look/MainButton";
import { FeatureTitle } from "../../../components/page/FeatureTitle";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { showFailure } from "../../../core/messages";
import { useAppSelector } from "../../../core/store";
import {
  BRANCH_APP_TYPE,
  BRANCH_STUDENT_ID_NUMBER_ONLY,
  BRANCH_STUDENT_ID_TYPE,
  BRANCH_STUDENT_TYPE,
} from "../../../settings/app";
import { type FoundStudent, type StudentAccount, studentSearch } from "../../students";
import { PartnerField, usePartner } from "../../wallet";
import { useFinder } from "../useFinder";
import { StudentItem } from "./StudentItem";

const accountOf = ({ id, name, nis, ...found }: FoundStudent): StudentAccount => ({
  ...found,
  account_student: id,
  account_holder: name,
  account_nis: nis,
  account_school_id: found.school_id,
  account_school_name: found.school_name,
  account_school_level: found.school_level,
});

/** Finds another family's child by number, so that the user can pay for them. */
export function PayerSearch() {
  const institution = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const partner = usePartner(true);
  const [number, setNumber] = useState("");
  const { find, found = [], running } = useFinder();
  const search = async () => {
    const students = await find(studentSearch(number, partner.app));
    if (students?.length === 0)
      showFailure(`${BRANCH_STUDENT_TYPE} dengan ${BRANCH_STUDENT_ID_TYPE} ${number} tidak ditemukan`);
  };
  return (
    <>
      <FeatureTitle title={`Cari ${BRANCH_STUDENT_TYPE} Lain`} />
      <PartnerField {...partner} label={BRANCH_APP_TYPE} unchosen={institution.name} />
      <LineField
        label={BRANCH_STUDENT_ID_TYPE}
        placeholder={`Masukkan ${BRANCH_STUDENT_ID_TYPE}`}
        number={BRANCH_STUDENT_ID_NUMBER_ONLY}
        noSpaces
        value={number}
        setValue={setNumber}
        icon={<MainButton label="Cari" height={36} loading={!!running} onPress={search} />}
      />
      <Rows of={found}>{(student) => <StudentItem account={accountOf(student)} />}</Rows>
    </>
  );
}

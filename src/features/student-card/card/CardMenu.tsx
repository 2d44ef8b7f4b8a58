import { useState } from "react";
import { HafalanIcon, NilaiIcon, PresensiIcon } from "../../../assets/icons/menu";
import { LainnyaIcon, MutasiIcon, ProfilIcon, SaldoIcon, SyahriahIcon } from "../../../assets/icons/student";
import { navigate } from "../../../core/navigation";
import { Box } from "../../../core/theme";
import { BRANCH_BILLING_NAME_LOWER } from "../../../settings/app";
import { type GuardianStudent, type StudentLink, useNotices } from "../../students";
import type { CardAccount } from "../requests";
import { BalanceChoice } from "./BalanceChoice";
import { MenuTile } from "./MenuTile";

interface CardMenuProps {
  student: StudentLink;
  account: CardAccount;
  /** Gives a function for a tap. It calls `open` with the pupil's record, which may have to load first. */
  withRecord: (open: (record: GuardianStudent) => void) => () => void;
}

/** The menu of all that a guardian can see about a pupil, with the numbers of unread notices. */
export function CardMenu({ student, account, withRecord }: CardMenuProps) {
  const student_id = student.account_student;
  const [choosing, setChoosing] = useState(false);
  const { unread, reading } = useNotices(student_id);
  const tahfidz = { screen: "hafalan_student_details", params: { userType: "parent", student_id } } as const;
  return (
    <>
      <Box flexDirection="row" flexWrap="wrap" rowGap="m">
        <MenuTile title="Profil" icon={ProfilIcon} onPress={withRecord((record) => navigate("santri_info", record))} />
        <MenuTile title="Saldo" icon={SaldoIcon} onPress={() => setChoosing(true)} />
        <MenuTile
          title={BRANCH_BILLING_NAME_LOWER}
          icon={SyahriahIcon}
          onPress={() => navigate("Dana Pendidikan", { student_id })}
        />
        <MenuTile title="Mutasi" icon={MutasiIcon} onPress={() => navigate("Mutasi Santri", { student_id })} />
        <MenuTile
          title="Mengaji"
          icon={HafalanIcon}
          count={unread?.recitation}
          onPress={reading("student_recitation", () => navigate("tahfidz", tahfidz))}
        />
        <MenuTile
          title="Nilai"
          icon={NilaiIcon}
          count={unread?.raport}
          onPress={reading(
            "student_report",
            withRecord((data) => navigate("santri_nilai", { data })),
          )}
        />
        <MenuTile
          title="Presensi"
          icon={PresensiIcon}
          count={unread?.attendance}
          onPress={reading("student_attendance", () => navigate("santri_presensi", { student_id }))}
        />
        <MenuTile
          title="Lainnya"
          icon={LainnyaIcon}
          color="secondary"
          onPress={() => navigate("santri_lainnya", { data: student })}
        />
      </Box>
      <BalanceChoice show={choosing} close={() => setChoosing(false)} santri={account} />
    </>
  );
}

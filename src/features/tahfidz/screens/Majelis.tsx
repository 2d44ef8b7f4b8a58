import { useState } from "react";
import { MySearchInput } from "../../../components/form/MySearchInput";
import { PagedList } from "../../../components/list/PagedList";
import { Divider } from "../../../components/look/Divider";
import { Row } from "../../../components/look/Row";
import { Container } from "../../../components/page/Container";
import { stay } from "../../../components/page/Loading";
import { MenuButton } from "../../../components/page/MenuButton";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { refresh, useInfiniteQuery } from "../../../core/queries";
import { Box } from "../../../core/theme";
import { useRemove } from "../../../core/useRemove";
import { useUser } from "../../../core/user";
import { withDashes } from "../../../helpers/text";
import { BRANCH_STUDENT_ID_TYPE, BRANCH_STUDENT_TYPE } from "../../../settings/app";
import { askRemoval } from "../askRemoval";
import { lasting } from "../lasting";
import { StudentSelect } from "../majelis/StudentSelect";
import { useNewMembers } from "../majelis/useNewMembers";
import type { MajlisGroup, MajlisStudent, UserType } from "../records";
import { memberList, removeMember } from "../requests";

interface MajelisParams {
  title: string;
  selectedMajelis: MajlisGroup;
  userType?: UserType;
}

/** The members of a study group. */
export default function Majelis({ route }: ScreenProps<MajelisParams>) {
  const { selectedMajelis: majelis, userType = "ustadz" } = route.params;
  const { user } = useUser();
  const [search, setSearch] = useState("");
  const query = { ...memberList(majelis.id, user?.id ?? 0, search), ...lasting, keepPreviousData: true };
  const { paginatedData: members } = useInfiniteQuery(query);
  const add = useNewMembers(majelis.id, members);
  const [remove, { isLoading }] = useRemove<unknown, { addOnUrl: string; name: string }>({
    ...removeMember(),
    onSuccess: (_, { name }) => showToast(`${name} berhasil dihapus dari majlis ${majelis.majlis_name}`),
    onSettled: () => refresh("majlis_santri_list"),
  });

  const row = (member: MajlisStudent) => (
    <Row
      withButtons
      title={member.student_name}
      lines={[withDashes`${member.student_nis} / ${member.student_school_name}`]}
      lineColor="greyText"
      onPress={() =>
        navigate("hafalan_student_details", {
          student_id: member.student_id ?? member.id,
          userType,
          majelis,
          ustadz_uid: member.ustadz_uid,
        })
      }
      right={
        <MenuButton
          label={withDashes`Pilihan ${member.student_name}`}
          choices={[
            {
              label: "Hapus",
              icon: "trash-2",
              color: "danger",
              onPress: () =>
                askRemoval(
                  `Hapus ${BRANCH_STUDENT_TYPE}`,
                  `${BRANCH_STUDENT_TYPE} ${member.student_name} akan dihapus ?`,
                  () => remove({ addOnUrl: String(member.id), name: member.student_name }),
                ),
            },
          ]}
        />
      }
    />
  );
  return (
    <Container loading={isLoading} onBack={stay}>
      <Box padding="m">
        <MySearchInput placeholder={`Masukkan  ${BRANCH_STUDENT_ID_TYPE}, atau Nama siswa`} onSearch={setSearch} />
      </Box>
      <Box flex={1}>
        <PagedList
          query={query}
          renderItem={({ item }) => row(item)}
          ItemSeparatorComponent={Divider}
          emptyMessage={`Belum ada ${BRANCH_STUDENT_TYPE} di majelis ini.`}
        />
      </Box>
      {(userType === "ustadz" || userType === "murobbi") && <StudentSelect onSelect={add} />}
    </Container>
  );
}

import { useState } from "react";
import { MySearchInput } from "../../../components/form/MySearchInput";
import { PagedList } from "../../../components/list/PagedList";
import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { Divider } from "../../../components/look/Divider";
import { Icons } from "../../../components/look/Icons";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { Modal } from "../../../components/window/Modal";
import { inks } from "../../../core/theme";
import { useReturn } from "../../../core/useReturn";
import { BRANCH_STUDENT_ID_TYPE } from "../../../settings/app";
import type { Lecture } from "../records";
import { lectureStudents } from "../requests";
import { StatusDialog } from "../StatusDialog";
import { StudentRow } from "../StudentRow";
import { useLectureStudents } from "../useLectureStudents";

/** The students at a lecture, and the ways to add others. */
export default function LectureStudents({ route: { params }, navigation }: ScreenProps<{ item: Lecture }>) {
  const { item: lecture } = params;
  const [search, setSearch] = useState("");
  const query = lectureStudents(lecture, search);
  useReturn(query.name);
  const { remove, open, dialog } = useLectureStudents(lecture);
  return (
    <Container>
      <MySearchInput
        placeholder={`Cari ${BRANCH_STUDENT_ID_TYPE} atau Nama disini ... `}
        onSearch={setSearch}
        containerStyle={{ margin: "m" }}
      />
      <PagedList
        query={{ ...query, size: 15 }}
        renderItem={({ item }) => (
          <StudentRow student={item} onPress={() => open(item)} onDelete={() => remove(item)} />
        )}
        ItemSeparatorComponent={Divider}
        emptyMessage="Anda belum menambahkan mahasiswa."
      />
      <ButtonRow padding="m">
        <Button
          label="Scan QR"
          secondary
          icon={<Icons.MaterialCommunityIcons name="qrcode-scan" size={20} color={inks.secondary} />}
          onPress={() => navigation.navigate("Tandai Hadir", { item: lecture, type: "mahasiswa" })}
        />
        <Button
          label={`Catat ${BRANCH_STUDENT_ID_TYPE}`}
          secondary
          icon={<Icons.MaterialCommunityIcons name="notebook-outline" size={20} color={inks.secondary} />}
          onPress={() => navigation.navigate("Catat NIS", { item: lecture })}
        />
      </ButtonRow>
      <Modal isVisible={!!dialog} onDissmiss={dialog?.onClose}>
        {dialog && <StatusDialog {...dialog} />}
      </Modal>
    </Container>
  );
}

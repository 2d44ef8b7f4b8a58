import { useState } from "react";
import { FloatingButton } from "../../../components/page/FloatingButton";
import { Modal } from "../../../components/window/Modal";
import { type AcademicStudent, StudentPicker } from "../../students";

/** The plus over a study group's members, and the pupils to choose from. */
export function StudentSelect({ onSelect }: { onSelect: (students: AcademicStudent[]) => void }) {
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState<AcademicStudent[]>([]);
  const toggle = (student: AcademicStudent) =>
    setChosen((now) =>
      now.some(({ id }) => id === student.id) ? now.filter(({ id }) => id !== student.id) : [...now, student],
    );
  const save = () => {
    setOpen(false);
    onSelect(chosen);
  };
  return (
    <>
      <FloatingButton iconName="add" accessibilityLabel="Tambah Anggota Majelis" onPress={() => setOpen(true)} />
      <Modal
        variant="screen"
        isVisible={open}
        onDissmiss={() => setOpen(false)}
        onModalHide={() => setChosen([])}
        headerTitle="Tambah Anggota Majelis"
      >
        <StudentPicker
          selected={chosen}
          onSelect={toggle}
          onSelectAll={setChosen}
          submit={{ label: `Simpan ( ${chosen.length} terpilih )`, onPress: save }}
        />
      </Modal>
    </>
  );
}

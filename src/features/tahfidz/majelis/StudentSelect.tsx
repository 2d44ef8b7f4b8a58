import { useState } from "react";
import { FloatingButton } from "../../../components/page/FloatingButton";
import { Modal } from "../../../components/window/Modal";
import { type AcademicStudent, StudentPicker } from "../../students";

interface StudentSelectProps {
  /** Gives back whoever couldn't be added: they are chosen already when it opens again. */
  onSelect: (students: AcademicStudent[]) => Promise<AcademicStudent[]>;
}

/** The plus over a study group's members, and the pupils to choose from. */
export function StudentSelect({ onSelect }: StudentSelectProps) {
  const [open, setOpen] = useState(false);
  const [chosen, setChosen] = useState<AcademicStudent[]>([]);
  const [left, setLeft] = useState<AcademicStudent[]>([]);
  const toggle = (student: AcademicStudent) =>
    setChosen((now) =>
      now.some(({ id }) => id === student.id) ? now.filter(({ id }) => id !== student.id) : [...now, student],
    );
  const start = () => {
    setChosen(left);
    setLeft([]);
    setOpen(true);
  };
  const save = async () => {
    setOpen(false);
    setLeft(await onSelect(chosen));
  };
  return (
    <>
      <FloatingButton iconName="add" accessibilityLabel="Tambah Anggota Majelis" onPress={start} />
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

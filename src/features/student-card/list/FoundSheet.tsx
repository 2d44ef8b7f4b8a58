import { ScrollView } from "react-native";
import { Rows } from "../../../components/list/Rows";
import { MainButton } from "../../../components/look/MainButton";
import { Row } from "../../../components/look/Row";
import { Spinner } from "../../../components/look/Spinner";
import { RNBottomModal } from "../../../components/window/BottomModal";
import type { FoundStudent } from "../../students";

interface FoundSheetProps {
  visible: boolean;
  close: () => void;
  /** Missing while the search runs. */
  found?: FoundStudent[];
  add: (student: FoundStudent) => void;
  adding: boolean;
}

/** The pupils that a search has found, each with a button to add them. */
export function FoundSheet({ visible, close, found, add, adding }: FoundSheetProps) {
  return (
    <RNBottomModal isVisible={visible} onDismiss={close} height="50%" scrollDownToClose>
      <ScrollView>
        {!found && <Spinner />}
        <Rows of={found}>
          {(student) => (
            <Row
              title={student.name || "-"}
              titleVariant="bold"
              lines={[student.school_name ? `Sekolah - ${student.school_name}` : "Tidak ada data."]}
              right={<MainButton label="Tambahkan" height={40} loading={adding} onPress={() => add(student)} />}
              paddingHorizontal="xs"
            />
          )}
        </Rows>
      </ScrollView>
    </RNBottomModal>
  );
}

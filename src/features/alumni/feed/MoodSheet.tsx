import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { RNBottomModal } from "../../../components/window/BottomModal";
import { inks } from "../../../core/theme";
import { type StatusMood, statusMoods } from "./samples";

interface MoodSheetProps {
  isVisible: boolean;
  onChoose?: (mood: StatusMood) => void;
  onClose: () => void;
}

export const MoodSheet = ({ isVisible, onChoose, onClose }: MoodSheetProps) => (
  <RNBottomModal isVisible={isVisible} onDismiss={onClose} height="auto">
    {statusMoods.map((mood) => (
      <Row
        key={mood.id}
        left={<Icons.MaterialCommunityIcons name={mood.icon} size={32} color={inks.primary} />}
        title={mood.nama}
        titleVariant="bold"
        right={<Icons.Feather name="chevron-right" size={20} color={inks.greyDark} />}
        onPress={() => {
          onChoose?.(mood);
          onClose();
        }}
      />
    ))}
  </RNBottomModal>
);

import { Card } from "../../../components/look/Card";
import { PressName } from "../../../components/look/PressArea";
import { MenuButton } from "../../../components/page/MenuButton";
import { inkFor, Text } from "../../../core/theme";
import { capitalizeNames, withDashes } from "../../../helpers/text";
import { kindOf, themeOf } from "../kinds";
import type { RecitationTarget } from "../records";
import { linesOf } from "./target";

interface TargetCardProps {
  item: RecitationTarget;
  onPress?: () => void;
  /** `onEdit` and `onDelete` are only given if the user is the pupil's own ustadz, who teaches them religion. */
  onEdit?: () => void;
  onDelete?: () => void;
}

/** The card of a target. Without `onPress` it stands above the target's entries, in the institution's colour. */
export function TargetCard({ item, onPress, onEdit, onDelete }: TargetCardProps) {
  const kind = kindOf(item.topic_name);
  const fill = onPress ? "white" : "primary";
  const style = { color: inkFor(fill) };
  return (
    <Card withButtons onPress={onPress} backgroundColor={fill} borderRadius="s" padding="m" flexDirection="row" gap="s">
      <PressName style={{ flex: 1, gap: 4 }}>
        <Text variant="title_2" style={style}>
          {capitalizeNames(themeOf(kind, item.title))}
        </Text>
        {linesOf(kind, item).map((text) => (
          <Text key={text} variant="caption" style={style}>
            {capitalizeNames(text)}
          </Text>
        ))}
        {!!item.remarks && <Text variant="caption" style={style}>{`Catatan : ${item.remarks}`}</Text>}
      </PressName>
      {onEdit && onDelete && (
        <MenuButton
          label={withDashes`Pilihan ${item.title}`}
          choices={[
            { label: "Edit", icon: "edit-2", onPress: onEdit },
            { label: "Hapus", icon: "trash-2", color: "danger", onPress: onDelete },
          ]}
        />
      )}
    </Card>
  );
}

import { useState } from "react";
import { Row } from "../../../components/look/Row";
import { Tap } from "../../../components/look/Tap";
import { RNBottomModal } from "../../../components/window/BottomModal";
import { inkFor, Text } from "../../../core/theme";
import { type RangeName, rangeNames } from "./ranges";

interface RangeFilterProps {
  chosen: RangeName;
  onChoose: (name: RangeName) => void;
}

/** Shows which days a list covers. A tap lets the user choose another range. */
export function RangeFilter({ chosen, onChoose }: RangeFilterProps) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Tap hitSlop={12} onPress={() => setOpen(true)}>
        <Text variant="bold" color="primary">
          {chosen}
        </Text>
      </Tap>
      <RNBottomModal isVisible={open} onDismiss={close} height="50%">
        <Text variant="caption" marginBottom="s">
          Pilih Filter
        </Text>
        {rangeNames.map((name) => (
          <Row
            key={name}
            title={name}
            single
            checked={name === chosen}
            color={name === chosen ? inkFor("primary") : "text"}
            backgroundColor={name === chosen ? "primary" : "white"}
            borderRadius="s"
            onPress={() => {
              onChoose(name);
              close();
            }}
          />
        ))}
      </RNBottomModal>
    </>
  );
}

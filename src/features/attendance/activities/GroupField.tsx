import { useState } from "react";
import { Button } from "../../../components/look/Button";
import { Divider } from "../../../components/look/Divider";
import { TabButton } from "../../../components/look/TabButton";
import { Tap } from "../../../components/look/Tap";
import { Box, Text } from "../../../core/theme";
import { type Draft, groups } from "./draft";
import { PlaceSheet } from "./PlaceSheet";
import { dormitories } from "./requests";

interface GroupFieldProps extends Pick<Draft, "group" | "dormitory"> {
  onChange: (part: Pick<Draft, "group" | "dormitory">) => void;
}

/** Chooses who takes part in a new activity: the pupils of one dormitory, or whoever comes. */
export function GroupField({ group, dormitory, onChange }: GroupFieldProps) {
  const [open, setOpen] = useState(false);
  const show = () => setOpen(true);
  return (
    <Box gap="s">
      <Text variant="bold">Pilih Kelompok</Text>
      <Box flexDirection="row" accessibilityRole="tablist">
        {groups.map((one) => (
          <TabButton
            key={one}
            title={one}
            selected={one === group}
            onPress={() => onChange({ group: one, dormitory: undefined })}
          />
        ))}
      </Box>
      {group === "Asrama" && (
        <>
          {dormitory ? (
            <Box gap="xs">
              <Box flexDirection="row" justifyContent="space-between">
                <Text variant="caption">Nama Asrama</Text>
                <Tap onPress={show} accessibilityRole="link" hitSlop={12}>
                  <Text variant="smallbold" color="primary">
                    Ganti Asrama
                  </Text>
                </Tap>
              </Box>
              <Text variant="title_1">{dormitory.name}</Text>
            </Box>
          ) : (
            <Button label="Pilih Asrama" secondary onPress={show} />
          )}
          <Divider />
        </>
      )}
      <PlaceSheet
        what="Asrama"
        list={dormitories}
        chosen={dormitory}
        onChoose={(chosen) => onChange({ group, dormitory: chosen })}
        open={open}
        onClose={() => setOpen(false)}
      />
    </Box>
  );
}

import { useState } from "react";
import { ChoiceList } from "../../../components/form/ChoiceList";
import { Button } from "../../../components/look/Button";
import { Icons } from "../../../components/look/Icons";
import { RNBottomModal } from "../../../components/window/BottomModal";
import type { useList } from "../../../core/queries";
import { Box, inks, Text } from "../../../core/theme";
import { otherTheme } from "./lks";
import type { LksTheme } from "./records";

export interface ThemeSelecterProps {
  read: ReturnType<typeof useList<LksTheme>>;
  selected?: LksTheme;
  setSelected: (theme: LksTheme) => void;
  editable?: boolean;
}

/** Chooses what a month's work was about: a theme from the school's list, or another one that the teacher names. */
export function ThemeSelecter({ read, selected, setSelected, editable = true }: ThemeSelecterProps) {
  const { data, error, isFetching, refetch } = read;
  const [open, setOpen] = useState(false);
  const search = useState("");
  return (
    <Box>
      <Text variant="caption" marginBottom="s">
        {"Tema "}
        <Text color="danger">*</Text>
      </Text>
      <Button
        label={selected?.name || "Pilih Tema"}
        textColor={selected?.name ? "text" : "greyDark"}
        textAlign="left"
        onPress={() => setOpen(true)}
        disabled={!editable}
        loading={editable && isFetching && !data}
        bgColor="white"
        bordered
        borderColor="grey"
        iconRight={<Icons.Feather name="chevron-down" size={18} color={inks.text} />}
      />
      {error && !data && !isFetching && (
        <Button label="Coba Lagi" secondary onPress={() => void refetch()} containerStyle={{ marginTop: "s" }} />
      )}
      <RNBottomModal isVisible={open} onDismiss={() => setOpen(false)} title="Pilih Tema">
        <ChoiceList
          items={[...(data ?? []), otherTheme]}
          isChosen={({ id }) => id === selected?.id}
          onChoose={(theme) => {
            setSelected(theme);
            setOpen(false);
          }}
          single
          search={search}
          read={read}
          onRefresh={() => void refetch()}
        />
      </RNBottomModal>
    </Box>
  );
}

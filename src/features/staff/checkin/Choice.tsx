import { RNTextInput } from "../../../components/form/RNTextInput";
import Selecter from "../../../components/form/Selecter";
import { Icons } from "../../../components/look/Icons";
import type { Read } from "../../../components/page/Loaded";
import { Box, inks, Text } from "../../../core/theme";

interface Named {
  id: number;
  name: string;
}

interface ChoiceProps<Item> {
  label: string;
  /** The text in the field while nothing is chosen. */
  invitation: string;
  read: Read<Item[]>;
  chosen?: Item;
  onChoose: (item: Item) => void;
  /** Called when the user taps the field, in place of opening the list. Says why the list is still empty. */
  obstacle?: () => void;
}

/** A field that opens a list of schools or places. */
export function Choice<Item extends Named>({ label, invitation, read, chosen, onChoose, obstacle }: ChoiceProps<Item>) {
  const { data = [], refetch } = read;
  return (
    <Selecter
      type="single"
      data={data}
      selected={chosen ? [chosen.id] : []}
      onSave={([id]) => {
        const item = data.find((item) => item.id === id);
        if (item) onChoose(item);
      }}
      modalTitle={label}
      read={read}
      onRefresh={refetch}
      empty={<Nowhere />}
      customButton={(open) => (
        <RNTextInput
          label={label}
          titleVariant="subtitle_2"
          value={chosen?.name}
          placeholder={invitation}
          onPress={obstacle ?? open}
          rightIcon={{ icon: <Icons.Feather name="chevron-down" size={20} color={inks.greyDark} /> }}
          containerStyle={{ marginBottom: undefined }}
        />
      )}
    />
  );
}

const Nowhere = () => (
  <Box padding="m" gap="s">
    <Text variant="bold" color="danger" textAlign="center">
      Lokasi Checkin Belum Tersedia !
    </Text>
    <Text variant="caption" textAlign="center">
      Harap hubungi Admin untuk menambahkan lokasi checkin di sekolah pilihan Anda terlebih dahulu.
    </Text>
  </Box>
);

import { useState } from "react";
import { Divider } from "../../../components/look/Divider";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Tap } from "../../../components/look/Tap";
import { navigate } from "../../../core/navigation";
import { Box, inks, Text } from "../../../core/theme";
import { RowSheet } from "../RowSheet";
import type { MarketAddress } from "../records";
import { marketAddresses } from "../sample";

interface AddressChoiceProps {
  address?: MarketAddress;
  onChoose: (address: MarketAddress) => void;
}

/** Lets the user choose the address to which a courier brings the order. */
export function AddressChoice({ address, onChoose }: AddressChoiceProps) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const show = () => setOpen(true);
  return (
    <>
      {address ? (
        <Row
          title={address.address_name}
          titleVariant="bold"
          lines={[`+${address.receive_phone}`, address.address]}
          lineColor="greyText"
          right={<Icons.Feather name="edit-2" size={20} color={inks.green} label="Ganti alamat" onPress={show} />}
        />
      ) : (
        <Row
          title="Pilih Alamat"
          right={<Icons.Feather name="chevron-right" size={20} color={inks.greyText} />}
          onPress={show}
        />
      )}
      <RowSheet
        isVisible={open}
        onDismiss={close}
        title="Pilih Alamat"
        aside={
          <Tap
            hitSlop={12}
            onPress={() => {
              close();
              navigate("AddAddress");
            }}
          >
            <Box flexDirection="row" alignItems="center" gap="xs">
              <Icons.Feather name="plus" size={16} color={inks.green} />
              <Text variant="bold" color="green">
                Tambah Alamat
              </Text>
            </Box>
          </Tap>
        }
      >
        {marketAddresses.map((option) => (
          <Tap
            key={option.id}
            onPress={() => {
              close();
              onChoose(option);
            }}
          >
            <Box padding="m" gap="xs">
              <Text variant="bigbold">
                {option.address_name}
                <Text variant="caption" color="greyText">{` +${option.receive_phone}`}</Text>
              </Text>
              <Text variant="bold">{`${option.shipping_city_name}, ${option.province_name}`}</Text>
              <Text variant="body_2" color="greyText">
                {option.address}
              </Text>
            </Box>
            <Divider />
          </Tap>
        ))}
      </RowSheet>
    </>
  );
}

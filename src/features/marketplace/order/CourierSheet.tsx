import { useState } from "react";
import { Avatar } from "../../../components/look/Avatar";
import { Icons } from "../../../components/look/Icons";
import { Row } from "../../../components/look/Row";
import { Box, inks } from "../../../core/theme";
import { RowSheet, type SheetProps } from "../RowSheet";
import { courierOptions } from "../sample";
import { deliveryTime, filterKurir } from "./couriers";

/** Lists the couriers. A tap on a courier shows its services, another tap hides them. */
export function CourierSheet(sheet: SheetProps) {
  const [open, setOpen] = useState("");
  return (
    <RowSheet title="Pilih Kurir" {...sheet}>
      {filterKurir(courierOptions).map((code) => (
        <Box key={code}>
          <Row
            left={code !== "free" && <Avatar title={code.toUpperCase()} size={48} />}
            title={code.toUpperCase()}
            titleVariant="bold"
            right={
              <Icons.Feather name={code === open ? "chevron-up" : "chevron-down"} size={20} color={inks.greyText} />
            }
            onPress={() => setOpen(code === open ? "" : code)}
          />
          {code === open &&
            courierOptions
              .filter((option) => option.code === code)
              .map((option) => (
                <Row
                  key={option.service}
                  title={option.service}
                  titleVariant="bold"
                  lines={[deliveryTime(option)]}
                  lineColor="greyText"
                  marginHorizontal="m"
                  marginBottom="s"
                  borderLeftWidth={4}
                  borderColor="green"
                  paddingVertical="s"
                  onPress={() => setOpen("")}
                />
              ))}
        </Box>
      ))}
    </RowSheet>
  );
}

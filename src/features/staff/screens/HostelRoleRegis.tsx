import { Animation } from "../../../components/look/Animation";
import { Button } from "../../../components/look/Button";
import { Icons } from "../../../components/look/Icons";
import { FormPage } from "../../../components/page/FormPage";
import { navigate } from "../../../core/navigation";
import { Box, inks } from "../../../core/theme";

const duties = [
  { role: "laundry", label: "Petugas Laundry", text: "Bertugas untuk mengurus laundry santri" },
  { role: "catering", label: "Petugas Makan", text: "Bertugas untuk menyediakan makan santri" },
] as const;

/** Asks the user which duty they have in the dormitories. */
export default () => (
  <FormPage>
    <Box alignItems="center">
      <Animation name="dormitory" width="66%" />
    </Box>
    {duties.map(({ role, label, text }) => (
      <Button
        key={role}
        label={label}
        description={{ text, textColor: "greyDark" }}
        height={80}
        bgColor="white"
        bordered
        borderColor="grey"
        textAlign="left"
        iconRight={<Icons.Feather name="chevron-right" size={20} color={inks.text} />}
        onPress={() => navigate("hostel_regis", { role })}
      />
    ))}
  </FormPage>
);

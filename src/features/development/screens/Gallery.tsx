import { ScrollView } from "react-native";
import { Button } from "../../../components/look/Button";
import { push } from "../../../core/navigation";
import { useTheme } from "../../../core/theme";

const pages = {
  development_fields: "Fields and dates",
  development_choices: "Choices and lists",
  development_media: "Pictures, codes and maps",
  development_windows: "Buttons, messages and windows",
  development_payments: "Payments",
  development_reading: "Reading and cards",
  development_pictures: "Every picture, icon and animation",
  development_list: "A list of 5,000 rows",
};

/** Every block of the kit in its states, a page for each family. */
export default function Gallery() {
  const { colors, spacing } = useTheme();
  return (
    <ScrollView
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ padding: spacing.m, gap: spacing.m }}
    >
      {Object.entries(pages).map(([route, label]) => (
        <Button key={route} label={label} bgColor="primary" onPress={() => push(route)} />
      ))}
    </ScrollView>
  );
}

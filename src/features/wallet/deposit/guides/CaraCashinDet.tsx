import { useEffect } from "react";
import { Accordion } from "../../../../components/look/Accordion";
import { Icons } from "../../../../components/look/Icons";
import { FormPage } from "../../../../components/page/FormPage";
import type { ScreenProps } from "../../../../components/page/routes";
import { BRANCH_APP_DATA } from "../../../../core/branchConfig";
import { useAppSelector } from "../../../../core/store";
import { Box, Text, useTheme } from "../../../../core/theme";
import { BankBadge } from "../../BankBadge";
import { places, scanning } from "./places";
import type { Way } from "./ways";

/** One way to pay a deposit, at each place that offers it. */
export default function CaraCashinDet({ route, navigation }: ScreenProps<{ item: Way }>) {
  const { id, name } = route.params.item;
  const { colors } = useTheme();
  useEffect(() => navigation.setOptions({ title: name }), [navigation, name]);
  const options = places[id];
  return (
    <FormPage>
      {options ? (
        <Box>
          <Accordion
            sections={options.map(({ title, bank, steps }) => ({
              key: title,
              title,
              icon: bank ? (
                <BankBadge name={bank} />
              ) : (
                <Icons.MaterialCommunityIcons name="office-building" size={28} color={colors.info} />
              ),
              rows: [steps],
            }))}
            renderRow={(steps) => <Steps key="steps" steps={steps} />}
          />
        </Box>
      ) : (
        <Steps steps={[scanning]} />
      )}
    </FormPage>
  );
}

function Steps({ steps }: { steps: string[] }) {
  const institution = useAppSelector(({ main }) => main.pesantren) ?? BRANCH_APP_DATA;
  const fill = (text: string) => text.replaceAll("{app}", institution.app_name).replaceAll("{name}", institution.name);
  return (
    <Box padding="m" gap="s" borderWidth={1} borderColor="grey" borderRadius="s" marginTop="s" backgroundColor="white">
      <Text variant="bold">Alur Setor</Text>
      {steps.map((step) => (
        <Box key={step} flexDirection="row" gap="s">
          <Text variant="body_2">•</Text>
          <Text variant="body_2" flex={1}>
            {fill(step)}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

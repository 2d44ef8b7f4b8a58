import { useState } from "react";
import { type UseFormReturn, useWatch } from "react-hook-form";
import { StyleSheet } from "react-native";
import type { BoundField } from "../../../components/form/RecordForm";
import { RecordText } from "../../../components/form/recordFields";
import { Button } from "../../../components/look/Button";
import { useMutation, type Variables } from "../../../core/mutations";
import { Box } from "../../../core/theme";
import { BRANCH_STUDENT_ID_TYPE } from "../../../settings/app";
import type { AlumniNisMatch } from "../records";
import { checkNumber } from "../requests";
import { NumberResult } from "./NumberResult";
import { matchValues, type RegistrationValues } from "./values";

interface NumberCheckProps extends BoundField {
  form: UseFormReturn<RegistrationValues>;
}

/** Looks up a pupil's number (NIS) at the school. If the school knows the number, its data can fill the form. */
export function NumberCheck({ form, ...field }: NumberCheckProps) {
  const [match, setMatch] = useState<AlumniNisMatch>();
  const typed = useWatch({ control: form.control, name: "nis" });
  const numberToCheck = () => ({ school_id: form.getValues("school")?.id, nis: form.getValues("nis") });
  const [check, { isLoading }] = useMutation<AlumniNisMatch | null, Variables>({
    ...checkNumber(),
    onSuccess: (found, { body }) => {
      // The user may have changed the school or the number meanwhile.
      if (JSON.stringify(body) === JSON.stringify(numberToCheck())) setMatch(found ?? {});
    },
  });
  const setData = () => {
    if (!match) return;
    for (const [name, value] of Object.entries(matchValues(match)))
      form.setValue(name as keyof RegistrationValues, value);
    form.clearErrors();
    setMatch(undefined);
  };
  return (
    <Box flexDirection="row" alignItems="flex-end" gap="s">
      <Box flex={1}>
        <RecordText {...field} input={{ placeholder: "200500...", number: true }} />
      </Box>
      <Button
        label={`Cek ${BRANCH_STUDENT_ID_TYPE}`}
        bgColor="primary"
        disabled={!typed}
        loading={isLoading}
        onPress={() => check({ body: numberToCheck() })}
        style={styles.button}
      />
      <NumberResult match={match} onUse={setData} onClose={() => setMatch(undefined)} />
    </Box>
  );
}

const styles = StyleSheet.create({ button: { minWidth: 96 } });

import type { ReactNode } from "react";
import { RadioButton } from "../../../components/form/RadioButton";
import { Loaded } from "../../../components/page/Loaded";
import { Box, Text } from "../../../core/theme";
import type { ReadState } from "../../../core/useReads";
import { sameId } from "../../../helpers/choice";
import { FormText } from "../form/FormText";
import { Pair } from "../form/Pair";
import { SourceChoice } from "../form/SourceChoice";
import type { FormValues } from "../form/useValues";
import type { Kind } from "../kinds";
import type { RecitationMethod, RecitationStage, Source } from "../records";
import { isReading, levels, limitsOf, memorises, type TargetValues } from "./target";
import type { useSources } from "./useSources";

/** A question with its answers in a row. */
export const Radios = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box marginTop="m">
    <Text variant="caption">{label}</Text>
    <Box flexDirection="row" flexWrap="wrap" columnGap="m">
      {children}
    </Box>
  </Box>
);

type TargetFormValues = FormValues<TargetValues>;

/** Asks in which stage of learning the Qur'an the pupil is. */
export const Stage = ({ form, stages }: { form: TargetFormValues; stages: ReadState<RecitationStage[]> }) => (
  <Loaded read={stages}>
    {(rows) => (
      <>
        <Radios label="Tahapan">
          {rows.map((stage) => (
            <RadioButton
              key={stage.id}
              flex={0}
              title={stage.name}
              active={sameId(stage.id, form.values.stage?.id)}
              onPress={() => form.change({ stage })}
            />
          ))}
        </Radios>
        {!form.values.stage && rows.length > 0 && <Text variant="caption">Pilih salah satu tahapan.</Text>}
      </>
    )}
  </Loaded>
);

/** Where in the Qur'an, or in a method of reading, the target starts. */
export function Start({ form, methods }: { form: TargetFormValues; methods: ReadState<RecitationMethod[]> }) {
  const { values, change } = form;
  const { data: rows = [] } = methods;
  if (memorises(values))
    return (
      <>
        <Radios label="Metode Menghafal">
          {levels.map((level) => (
            <RadioButton
              key={level}
              flex={0}
              title={level === "murojaah" ? "Muroja'ah" : level}
              active={values.level === level}
              onPress={() => change({ level })}
            />
          ))}
        </Radios>
        <Pair>
          <FormText form={form} name="starting_page" label="Mulai dari Halaman" number eager />
          <FormText form={form} name="starting_juz" label="Juz" number />
        </Pair>
      </>
    );
  const { title } = limitsOf(values, rows);
  return (
    <>
      <SourceChoice
        label={`Metode ${values.stage?.name}`}
        title="Pilih Metode"
        read={methods}
        chosen={rows.find(({ id }) => sameId(id, values.method_id))?.name}
        onChoose={({ id }) => change({ method_id: id })}
        onClear={() => change({ method_id: 0 })}
      />
      <Pair>
        <FormText
          form={form}
          name="starting_juz"
          label={isReading(values) ? `Jilid ${title}`.trim() : "Juz"}
          number
          eager
        />
        <FormText form={form} name="starting_row" label="Mulai dari Baris" number eager />
      </Pair>
      <Pair>
        <FormText form={form} name="starting_page" label="Mulai dari Halaman" number eager />
        <FormText form={form} name="ending_page" label="Sampai Halaman" number eager />
      </Pair>
    </>
  );
}

interface FromSourceProps {
  kind: Kind;
  form: TargetFormValues;
  sources: ReturnType<typeof useSources>;
  chosen?: Source;
}

/** The fields for the kitab or ubudiyah from which the pupil recites, and for where the target begins and ends. */
export function FromSource({ kind, form, sources, chosen }: FromSourceProps) {
  const kitab = kind === "kitab";
  const name = kitab ? "Kitab" : "Ubudiyah";
  return (
    <>
      <SourceChoice
        label={name}
        title={`Pilih ${name}`}
        read={sources}
        chosen={chosen?.name}
        onChoose={(source) => form.change({ source })}
      />
      <Pair>
        <FormText
          form={form}
          name={kitab ? "starting_page" : "starting_from"}
          label={kitab ? "Mulai dari Halaman" : "Mulai dari"}
          number={kitab}
        />
        <FormText
          form={form}
          name={kitab ? "ending_page" : "ending_to"}
          label={kitab ? "Sampai Halaman" : "Sampai"}
          number={kitab}
        />
      </Pair>
    </>
  );
}

import { type ReactNode, useEffect } from "react";
import { RadioButton } from "../../../components/form/RadioButton";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { FormText } from "../form/FormText";
import { Pair } from "../form/Pair";
import { SourceChoice } from "../form/SourceChoice";
import type { FormValues } from "../form/useValues";
import type { Kind } from "../kinds";
import { once } from "../lasting";
import { kitabList, ubudiyahList } from "../requests";
import { isReading, levels, limitsOf, memorises, type TargetValues } from "./target";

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

/** Where in the Qur'an, or in a method of reading, the target starts. */
export function Start({ form, methods = [] }: { form: TargetFormValues; methods?: { id: number; name: string }[] }) {
  const { values, change } = form;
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
  const { title } = limitsOf(values, methods);
  return (
    <>
      <SourceChoice
        label={`Metode ${values.stage?.name}`}
        title="Pilih Metode"
        data={methods}
        chosen={methods.find(({ id }) => id === values.method_id)?.name}
        onChoose={({ id }) => change({ method_id: id })}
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

/** Out of which kitab or ubudiyah is recited, and how much of it. */
export function FromSource({ kind, form }: { kind: Kind; form: TargetFormValues }) {
  const kitab = kind === "kitab";
  const books = useList({ ...kitabList(), ...once, enabled: kitab });
  const practices = useList({ ...ubudiyahList(), ...once, enabled: !kitab });
  const data = kitab ? books.data?.map(({ title, ...book }) => ({ ...book, name: title })) : practices.data;
  const { source, source_name } = form.values as TargetValues & { source_name?: string };
  const { change } = form;

  // A stored target names its source; the list knows the rest.
  useEffect(() => {
    const stored = data?.find(({ name }) => name.toLowerCase() === source_name?.toLowerCase());
    if (!source && stored) change({ source: stored });
  });
  const name = kitab ? "Kitab" : "Ubudiyah";
  return (
    <>
      <SourceChoice
        label={name}
        title={`Pilih ${name}`}
        data={data}
        chosen={source?.name}
        onChoose={(chosen) => change({ source: chosen })}
        onRefresh={() => void (kitab ? books : practices).refetch()}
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

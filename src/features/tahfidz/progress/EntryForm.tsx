import { useEffect } from "react";
import { SearchDate } from "../../../components/form/SearchDate";
import Selecter from "../../../components/form/Selecter";
import { TextInput } from "../../../components/form/TextInput";
import { Button } from "../../../components/look/Button";
import { Icons } from "../../../components/look/Icons";
import { MenuButton } from "../../../components/page/MenuButton";
import { getAttendanceRemark } from "../../../core/attendance";
import { showToast } from "../../../core/messages";
import { useList } from "../../../core/queries";
import type { Call } from "../../../core/request";
import { Box, Text, useTheme } from "../../../core/theme";
import { readDateTime } from "../../../helpers/dates";
import { capitalizeEveryWord } from "../../../helpers/text";
import { chapterList } from "../../islami";
import type { GuardianStudent } from "../../students";
import { FormSheet } from "../form/FormSheet";
import { FormText } from "../form/FormText";
import { SourceChoice } from "../form/SourceChoice";
import { useSaving } from "../form/useSaving";
import { type FormValues, useValues } from "../form/useValues";
import { type Kind, pupilOf } from "../kinds";
import { once } from "../lasting";
import type { Attendance, RecitationProgress, RecitationTarget } from "../records";
import { saveProgress } from "../requests";
import {
  attendances,
  changedEntry,
  type EntryValues,
  entryBody,
  entryProblems,
  entryValues,
  newEntry,
  recitationSessions,
  totalPages,
} from "./entry";

interface EntryFormProps {
  kind: Kind;
  reading: boolean;
  target: RecitationTarget;
  student: GuardianStudent;
  entries: RecitationProgress[];
  editing?: RecitationProgress | "new";
  held: Call<RecitationProgress[]>;
  onClose: () => void;
}

/** Notes a recitation, or mends what was noted. */
export function EntryForm({ kind, reading, target, student, entries, editing, held, onClose }: EntryFormProps) {
  const stored = editing === "new" ? undefined : editing;
  const form = useValues(newEntry(kind, target, entries), {
    after: changedEntry,
    problems: (values) => entryProblems(kind, values, reading),
  });
  const { values, reset } = form;
  const fresh = () => reset({ ...newEntry(kind, target, entries), session: values.session });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the form is filled once, when it opens
  useEffect(() => {
    if (stored) reset(entryValues(stored));
    // What was typed for another kind of target stays for the next opening.
    else if (editing && kind === "quran") fresh();
  }, [editing]);

  const [save, saving] = useSaving({
    call: saveProgress(),
    held,
    id: stored?.id,
    onSaved: (isNew, isShown) => {
      showToast(`Progress berhasil ${isNew ? "dibuat" : "diubah"}`);
      if (!isShown) return;
      fresh();
      onClose();
    },
  });
  const submit = () => {
    form.judge();
    if (form.isValid) save({ ...entryBody(kind, values), ...pupilOf(student), recitation_id: target.id });
  };
  const [create, mend] = kind === "quran" ? ["Simpan", "Ubah"] : ["Buat Progress", "Ubah Progress"];
  return (
    <FormSheet
      isVisible={!!editing}
      title={`${capitalizeEveryWord(target.title)} - Perkembangan`}
      student={student}
      onClose={onClose}
      isChanged={form.isChanged}
      onHidden={() => stored && fresh()}
      saveLabel={stored ? mend : create}
      saving={saving}
      onSave={submit}
    >
      <Day form={form} />
      <Presence form={form} locked={!!stored} />
      {kind === "quran" && <Quran form={form} reading={reading} />}
      {kind === "kitab" && (
        <>
          <Pair>
            <FormText form={form} name="kitab_bab" label="Kitab Bab" number />
            <FormText form={form} name="kitab_ayah" label="Kitab Ayat" />
          </Pair>
          <Pages form={form} withTotal />
        </>
      )}
      {kind === "ubudiyah" && (
        <Pair>
          <FormText form={form} name="text_from" label="Dari" />
          <FormText form={form} name="text_to" label="Sampai" />
        </Pair>
      )}
      {kind === "quran" && (
        <Box marginTop="m">
          <Text variant="caption" marginBottom="s">
            Sesi Mengaji (Opsional)
          </Text>
          <Selecter
            type="single"
            showSearch={false}
            data={recitationSessions}
            selected={values.session ? [values.session] : []}
            onSave={([session]) => form.change({ session })}
            modalTitle="Pilih Sesi Mengaji"
            buttonTitle={recitationSessions.find(({ id }) => id === values.session)?.name ?? "Pilih Sesi Mengaji"}
          />
        </Box>
      )}
      <FormText form={form} name="notes" label="Catatan" lines={4} />
    </FormSheet>
  );
}

type Form = { form: FormValues<EntryValues> };

const Pair = ({ children }: { children: React.ReactNode }) => (
  <Box flexDirection="row" gap="m">
    {children}
  </Box>
);

function Day({ form: { values, change } }: Form) {
  const { recitation_date: date } = values;
  const start = (typeof date === "string" ? readDateTime(date) : date) ?? new Date();
  return (
    <Box marginTop="m">
      <Text variant="caption" marginBottom="s">
        Tanggal Setor
      </Text>
      <SearchDate
        key={start.getTime()}
        variant="onlyStart"
        removePlaceholder
        bordered
        initialDate={{ start }}
        maximumDate={{ start: new Date() }}
        onSearch={({ start: chosen }) => {
          // A chosen day keeps the time of day.
          chosen.setHours(start.getHours(), start.getMinutes(), start.getSeconds());
          if (chosen.getTime() !== start.getTime()) change({ recitation_date: chosen });
        }}
      />
    </Box>
  );
}

/** Whether the pupil was there; for a stored entry that stands. */
function Presence({ form: { values, change }, locked }: Form & { locked: boolean }) {
  const { colors } = useTheme();
  const field = (
    <Box
      flexDirection="row"
      alignItems="center"
      minHeight={48}
      paddingHorizontal="m"
      borderWidth={1}
      borderColor="grey"
      borderRadius="s"
      backgroundColor={locked ? "greyLight" : "white"}
    >
      <Text variant="body_2" flex={1}>
        {getAttendanceRemark(values.attendance)}
      </Text>
      <Icons.Feather name="chevron-down" size={20} color={colors.greyText} />
    </Box>
  );
  const choice = (attendance: Attendance) => ({
    label: getAttendanceRemark(attendance),
    checked: attendance === values.attendance,
    disabled: attendance === values.attendance,
    onPress: () => change({ attendance }),
  });
  return (
    <Box marginTop="m">
      <Text variant="caption" marginBottom="s">
        Kehadiran
      </Text>
      {locked ? (
        field
      ) : (
        <MenuButton label="Kehadiran" choices={attendances.map(choice)}>
          {field}
        </MenuButton>
      )}
    </Box>
  );
}

function Pages({ form, withTotal }: Form & { withTotal?: boolean }) {
  const message = form.messageOf("total_page");
  return (
    <>
      <Pair>
        <FormText form={form} name="page_from" label="Dari Halaman" number />
        <FormText form={form} name="page_to" label="Sampai Halaman" number />
      </Pair>
      {withTotal && (
        <TextInput
          title="Total Halaman"
          bordered
          editable={false}
          value={String(totalPages(form.values))}
          touched={!!message}
          error={message}
          containerStyle={{ marginTop: 16 }}
        />
      )}
    </>
  );
}

function Quran({ form, reading }: Form & { reading: boolean }) {
  const { values, change } = form;
  const present = values.attendance === "present";
  const surahs = useList({ ...chapterList(), ...once, enabled: present && !reading });
  const rows = surahs.data?.map(({ id, title_id, title_arabic, total_verses }) => ({
    id,
    name: title_id,
    description: `${total_verses} ayat   ${title_arabic}`,
  }));
  return (
    <>
      {reading && (
        <Pair>
          <FormText form={form} name="last_juz" label="Jilid" number />
          <FormText form={form} name="total_row" label="Total baris" number />
        </Pair>
      )}
      {present && <Pages form={form} withTotal={!reading} />}
      {present && !reading && (
        <>
          <FormText form={form} name="total_juz" label="Total Progress Juz" number lines={1} />
          <SourceChoice
            label="Surat (Opsional)"
            title="Pilih Surat"
            data={rows}
            chosen={values.surah}
            onChoose={({ name }) => change({ surah: name })}
            onRefresh={() => void surahs.refetch()}
          />
          {!!values.surah && (
            <>
              <Button label="Tanpa Surat" secondary height={36} onPress={() => change({ surah: "", last_ayah: 0 })} />
              <FormText form={form} name="last_ayah" label="Ayat Terakhir Surat" number lines={1} />
            </>
          )}
        </>
      )}
    </>
  );
}

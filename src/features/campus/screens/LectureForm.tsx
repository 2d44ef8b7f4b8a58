import { useRef } from "react";
import { DateField } from "../../../components/form/DateField";
import { RNTextInput } from "../../../components/form/RNTextInput";
import { SearchDate } from "../../../components/form/SearchDate";
import { FlatList } from "../../../components/list/FlatList";
import { Button } from "../../../components/look/Button";
import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { Box, Text } from "../../../core/theme";
import { useDraft } from "../../../core/today";
import { useCreate } from "../../../core/useCreate";
import { useLeave } from "../../../core/useLeave";
import { capitalizeEveryWord, withDashes } from "../../../helpers/text";
import { type LectureDraft, lectureBody, platforms } from "../lecture";
import { PickField } from "../PickField";
import { deleteLecture, lectureList, newLecture } from "../requests";
import { StudyFields } from "../StudyFields";

const kinds = ["online", "offline"] as const;
const choices = platforms.map((id) => ({ id, name: capitalizeEveryWord(id) }));

const emptyDraft = (): LectureDraft => ({ day: new Date(), online_type: "online", building: "" });

/** The form for a new lecture. */
export default function LectureForm({ navigation }: ScreenProps) {
  const { first, draft, isChanged, change } = useDraft(emptyDraft);
  const { times = { start: first.day, end: first.day }, online_type, platform, building } = draft;
  const leave = useLeave(isChanged);
  const [send, { isLoading }] = useCreate({
    ...newLecture(),
    refreshes: [lectureList().name],
    withdraw: ({ id }) => ({ ...deleteLecture(), body: { event_id: id } }),
    onSuccess: ({ subject }) =>
      showToast(leave(navigation.goBack) ? "Kelas berhasil dibuat" : withDashes`Kelas ${subject} berhasil dibuat`),
  });
  /**
   * When the user has first tapped the button. Another try sends the same time: otherwise it would count as a
   * correction.
   */
  const tapped = useRef<Date>(undefined);
  const save = () => {
    tapped.current ??= new Date();
    const body = lectureBody(draft, tapped.current);
    if (body) send({ body });
    else showToast("Waktu Selesai Lebih Kecil Dibanding Waktu Mulai");
  };
  const time = (label: string, end: "start" | "end") => (
    <Box flex={1}>
      <DateField
        label={label}
        mode="time"
        value={times[end]}
        onPick={(moment) => change({ times: { ...times, [end]: moment } })}
      />
    </Box>
  );
  return (
    <FormPage saving={isLoading}>
      <SearchDate
        variant="onlyStart"
        placeholder={{ start: "Tanggal Pelaksanaan" }}
        initialDate={{ start: draft.day }}
        minimumDate={{ start: first.day }}
        onSearch={({ start }) => change({ day: start })}
        bordered
      />
      <Box flexDirection="row" gap="m">
        {time("Waktu Mulai", "start")}
        {time("Waktu Selesai", "end")}
      </Box>
      <StudyFields chosen={draft} onMajor={(major) => change({ major })} onCourse={(course) => change({ course })} />
      <Text variant="caption">Jenis Kuliah</Text>
      <Box flexDirection="row" gap="m" accessibilityRole="radiogroup">
        {kinds.map((kind) => (
          <Button
            key={kind}
            label={capitalizeEveryWord(kind)}
            checked={kind === online_type}
            bgColor={kind === online_type ? "primary" : "white"}
            bordered
            borderColor="primary"
            onPress={() => change({ online_type: kind })}
            containerStyle={{ flex: 1 }}
          />
        ))}
      </Box>
      {online_type === "offline" ? (
        <RNTextInput
          label="Lokasi kegiatan"
          placeholder="Catat ketentuan atau lokasi spesifik yang berhubungan langsung dengan kegiatan yang akan diadakan"
          value={building}
          onChangeText={(building) => change({ building })}
          numberOfLines={4}
        />
      ) : (
        <PickField<(typeof choices)[number]>
          label="Pilih Media Kuliah"
          value={platform?.toUpperCase()}
          isChosen={({ id }) => id === platform}
          onPick={({ id }) => change({ platform: id })}
          list={(rows) => <FlatList data={choices} {...rows} />}
        />
      )}
      <MainButton label="Simpan Kelas" loading={isLoading} onPress={save} />
    </FormPage>
  );
}

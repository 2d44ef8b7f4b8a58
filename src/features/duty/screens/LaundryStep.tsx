import { useEffect, useState } from "react";
import { PhotoBox } from "../../../components/capture/PhotoBox";
import { RadioButton } from "../../../components/form/RadioButton";
import Selecter from "../../../components/form/Selecter";
import { MainButton } from "../../../components/look/MainButton";
import { StatusCard } from "../../../components/look/StatusCard";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { showToast } from "../../../core/messages";
import { useList } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import { useDraft } from "../../../core/today";
import { useWashing } from "../laundry/useWashing";
import { type Owner, obstacleOf } from "../laundry/washing";
import { Notes, Outcome } from "../outcome";
import type { LaundryCloth } from "../records";
import type { Report } from "../report";
import { laundryRooms } from "../requests";
import { labelOf, laundrySteps } from "../steps";

interface Params {
  cloth: LaundryCloth;
  /** The key of the step that is chosen at first. */
  status: string;
  student?: Owner;
}

/** Records one step of a garment's laundry. */
export default function LaundryStep({ route: { params }, navigation }: ScreenProps<Params>) {
  const { cloth, status: status_type, student } = params;
  const owner = student?.student_name || cloth.student_name;
  const begin = (): Report => ({ status: 1, status_type, status_remarks: "", photo: "" });
  const { draft: report, isChanged, change } = useDraft(begin);
  const [room, setRoom] = useState<number>();
  const rooms = useList(laundryRooms());
  const [save, isSaving] = useWashing(cloth, isChanged || !!room, student);
  const title = [cloth.type_name, owner].filter(Boolean).join(" - ");
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const submit = () => {
    const obstacle = obstacleOf(report);
    if (obstacle) showToast(obstacle);
    else save(report, room);
  };
  return (
    <Container>
      <ScrollView saving={isSaving} style={{ flex: 1 }} contentContainerStyle={{ padding: 16, gap: 16 }}>
        <Box accessibilityRole="radiogroup">
          <Text variant="subtitle_2">Status Tipe</Text>
          {laundrySteps.map(({ key, label }) => (
            <RadioButton
              key={key}
              title={label}
              color="primary"
              active={key === report.status_type}
              onPress={() => change({ status_type: key })}
            />
          ))}
        </Box>
        <PhotoBox
          photo={report.photo}
          onTake={(photo) => change({ photo })}
          onRemove={() => change({ photo: "" })}
          folder="attendance"
          label="Bukti laundry"
          invitation="photo.png"
          whole
        />
        <StatusCard
          title={`Bukti laundry ${report.status_type === "washed" ? "(Wajib)" : "(Opsional)"}`}
          message={`Foto wajib menunjukan ${cloth.type_name || "pakaian"} milik ${owner} akan ${labelOf(laundrySteps, report.status_type)}`}
        />
        <Outcome status={report.status} onChange={(status) => change({ status })} />
        <Box gap="s">
          <Text variant="subtitle_2">Ruangan</Text>
          <Selecter
            type="single"
            data={rooms.data ?? []}
            selected={room ? [room] : []}
            onSave={([id]) => setRoom(id)}
            buttonTitle={rooms.data?.find(({ id }) => id === room)?.name ?? "Pilih Ruangan"}
            read={rooms}
          />
        </Box>
        <Notes
          value={report.status_remarks}
          onChange={(status_remarks) => change({ status_remarks })}
          required={!report.status}
        />
      </ScrollView>
      <MainButton label="Simpan" loading={isSaving} onPress={submit} containerStyle={{ margin: "m" }} />
    </Container>
  );
}

import { MainButton } from "../../../components/look/MainButton";
import { FormPage } from "../../../components/page/FormPage";
import { navigate } from "../../../core/navigation";
import { useUser } from "../../../core/user";

/** The staff's screens that no other screen opens. */
export default function Staff() {
  const { user } = useUser();
  const record = { id: user?.id };
  const attendance = { id: 1, start: "2026-11-30 06:45:00", start_lat: -7.05, start_long: 110.39 };
  const screens: [screen: string, params?: object][] = [
    ["nilai_akademik"],
    ["Dosen_Register"],
    ["teacher_regis"],
    ["ustadz_regis"],
    ["konselor_regis"],
    ["paramedis_regis"],
    ["picket_regis"],
    ["tutor_regis"],
    ["keamanan_regis"],
    ["hostel_role_regis"],
    ["hostel_profile"],
    ["teacher_checkin", { teacher: record }],
    ["teacher_checkin", { teacher: record, attendance }],
    ["tutor_checkin", { tutor: record }],
    ["tutor_checkin", { tutor: record, attendance }],
    ["ustadz_checkin", { teacher: record }],
    ["ustadz_checkin", { teacher: record, attendance }],
    ["employee_checkin"],
    ["employee_checkin", { attendance }],
    ["hostel_checkin"],
    ["hostel_checkin", { attendance }],
    ["teacher_checkin_history", { teacher: record }],
    ["tutor_checkin_history", { tutor: record }],
    ["tutor_mutation_history", { teacher: record }],
    ["employee_checkin_history"],
    ["hostel_checkin_history"],
    ["scan_kartu", { screen: "development_staff" }],
  ];
  return (
    <FormPage>
      {screens.map(([screen, params = {}]) => (
        <MainButton
          key={screen + Object.keys(params)}
          label={"attendance" in params ? `${screen}, checkout` : screen}
          onPress={() => navigate("academics", { screen, params } as never)}
        />
      ))}
      <MainButton label="librarian_welcome" onPress={() => navigate("library", { screen: "librarian_welcome" })} />
    </FormPage>
  );
}

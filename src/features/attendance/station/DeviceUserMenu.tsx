import { Icons } from "../../../components/look/Icons";
import { MenuButton } from "../../../components/page/MenuButton";
import { closeAlert, showAlert } from "../../../core/messages";
import { clearAttendanceUser } from "../../../core/slices/main";
import { useAppDispatch, useAppSelector } from "../../../core/store";
import { Box, inks } from "../../../core/theme";

/** A menu that names this gate, and makes it an ordinary phone again. */
export function DeviceUserMenu() {
  const dispatch = useAppDispatch();
  const device = useAppSelector(({ main }) => main.attendanceUser);
  if (!device) return null;
  const askToLeave = () =>
    showAlert({
      alertType: "warning",
      title: "Apakah anda yakin untuk keluar ?",
      leftBtnLabel: "Batal",
      btnLabel: "Keluar",
      onPress: () => {
        closeAlert();
        dispatch(clearAttendanceUser());
      },
    });
  return (
    <MenuButton
      label="Perangkat"
      divided
      choices={[
        { label: `${device.name}\n${device.location}`, icon: "user", disabled: true, onPress: () => {} },
        { label: "Keluar", icon: "log-out", color: "danger", onPress: askToLeave },
      ]}
    >
      <Box
        marginRight="m"
        width={35}
        height={35}
        borderRadius="l"
        backgroundColor="greyLight"
        alignItems="center"
        justifyContent="center"
      >
        <Icons.Feather name="user" size={20} color={inks.text} />
      </Box>
    </MenuButton>
  );
}

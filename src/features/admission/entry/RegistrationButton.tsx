import { useState } from "react";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { showToast } from "../../../core/messages";
import { navigate, type RouteParams } from "../../../core/navigation";
import { useList } from "../../../core/queries";
import { inkFor } from "../../../core/theme";
import { useLeave } from "../../../core/useLeave";
import { tellUnread } from "../../../core/useReader";
import { onNotLogined, useUser } from "../../../core/user";
import { Login } from "../../account";
import type { RegistrationCalendarEntry } from "../records";
import { herCalendar, registrationCalendar } from "../requests";

interface Calendar<Entry> {
  data?: Entry[];
  refetch: () => Promise<{ data?: { data: unknown }; error: Error | null }>;
}

/**
 * The buttons to register a child, and to look for a registration by its number. Before a tap says that the registration
 * is closed, it loads the calendar again: the registration may have opened since.
 */
export function RegistrationButton() {
  const { isLoggedIn } = useUser();
  const leave = useLeave();
  const [signingIn, setSigningIn] = useState(false);
  const [waiting, setWaiting] = useState<"new" | "check">();
  const registration = useList(registrationCalendar());
  const her = useList({ ...herCalendar(), showError: false });

  const open = async <Entry,>(
    which: "new" | "check",
    calendar: Calendar<Entry>,
    go: (entries: Entry[]) => void,
    closed: string,
  ) => {
    if (!isLoggedIn) return onNotLogined({ customPress: () => leave(() => setSigningIn(true)) });
    const reload = async () => {
      setWaiting(which);
      const { data, error } = await calendar.refetch();
      setWaiting(undefined);
      if (error) leave(() => tellUnread(error));
      else return data?.data as Entry[] | undefined;
    };
    const entries = calendar.data?.length ? calendar.data : await reload();
    if (entries?.length) leave(() => go(entries));
    else if (entries) showToast(closed);
  };
  const forward = (params: NonNullable<RouteParams["ppdb"]>) =>
    navigate("main", { screen: "home", params: { screen: "ppdb", initial: false, params } });

  const ink = inkFor("primary");
  return (
    <>
      <ButtonRow>
        <MainButton
          height={56}
          label="Daftar Baru"
          icon={<Icons.Feather name="plus" size={16} color={ink} />}
          loading={registration.isLoading || waiting === "new"}
          onPress={() =>
            open<RegistrationCalendarEntry>(
              "new",
              registration,
              (entries) => forward({ screen: "forms_student", params: { registration: entries }, initial: false }),
              "Pendaftaran belum dibuka/sudah ditutup.",
            )
          }
        />
        <MainButton
          height={56}
          label="Status Pendaftaran"
          icon={<Icons.Feather name="check" size={16} color={ink} />}
          loading={her.isFetching || waiting === "check"}
          onPress={() =>
            open(
              "check",
              her,
              () => forward({ screen: "check", initial: false }),
              "Cek status pendaftaran belum tersedia.",
            )
          }
        />
      </ButtonRow>
      <Login show={signingIn} setShow={setSigningIn} onLoggined={() => setSigningIn(false)} />
    </>
  );
}

import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import MainTab from "../../src/app/MainTab";
import { goBack, navigate, navigationRef, replace } from "../../src/core/navigation";
import { onNotificationAction } from "../../src/core/notifications/notificationService";
import { clearUser } from "../../src/core/slices/main";
import { persistor, store } from "../../src/core/store";
import { wait } from "../../src/helpers/dates";
import { showScreen } from "../showScreen";
import { hafidz, siti } from "../student-card/showStudents";

const here = () => navigationRef.getCurrentRoute()?.name;
/** The screens that are open in the tab "islami", whose viewer shows the photos of records. */
const islami = () => {
  const tabs = navigationRef.getRootState()?.routes[0]?.state;
  return tabs?.routes.find(({ name }) => name === "islami")?.state?.routes.map(({ name }) => name);
};

test.each<[string, act: () => void, leadsTo: string]>([
  ["the way back", goBack, "santri_kesehatan"],
  [
    "a notice",
    () => onNotificationAction({ data: { click_action: "student_offense", student_id: hafidz } }),
    "santri_pelanggaran",
  ],
  [
    "the end of the session",
    () => {
      store.dispatch(clearUser());
      replace("main");
    },
    "homepage",
  ],
])("%s leaves nothing of a record's photo in the tab that shows it", async (_, leave, leadsTo) => {
  await persistor.ready;
  showScreen({ main: { screen: MainTab, header: false } }, siti);
  act(() => navigate("main", { screen: "islami" }));
  act(() => onNotificationAction({ data: { click_action: "student_medical", student_id: hafidz } }));
  await screen.findByText("Luka lecet di siku");
  fireEvent.press(screen.getByLabelText("Lihat foto"));
  await waitFor(() => expect(here()).toBe("image_detail"));
  act(leave);
  await act(() => wait(300));
  expect(here()).toBe(leadsTo);
  expect(islami() ?? ["islamipage"]).toEqual(["islamipage"]);
});

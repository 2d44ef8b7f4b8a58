import { screen } from "@testing-library/react-native";
import { stackOf } from "../../src/components/page/routes";
import { Text } from "../../src/core/theme";
import { staffRoutes } from "../../src/features/staff/routes";
import { renderScreen } from "../render";
import { press } from "../showScreen";

const Journal = ({ route }: { route: { params?: object } }) => <Text>{JSON.stringify(route.params)}</Text>;

it("offers the user's roles that the application knows, and opens the feature in the chosen one", async () => {
  const initialParams = { featureName: "Mengajar", professions: ["Tutor", "Guru", "Tukang Kebun"] };
  const Staff = stackOf({
    select_profession: { ...staffRoutes.select_profession, initialParams },
    attendance: { screen: Journal },
  });
  renderScreen(<Staff />);
  await screen.findByText("Anda akan masuk ke menu Mengajar sebagai ?");
  expect(screen.queryByText("Tukang Kebun")).not.toBeOnTheScreen();
  await press("Guru");
  await screen.findByText('{"screen":"teacher_journal","params":{"userType":"Guru"}}');
});

import { MenuItem } from "../../../components/look/MenuItem";
import { Box } from "../../../core/theme";
import { useUser } from "../../../core/user";
import { getProfessionName, getUserFeatures } from "../../roles";

/** The features that the user can open in one of their roles. */
export function RoleFeatureMenu({ role }: { role: string }) {
  const { user } = useUser();
  const userType = getProfessionName(role);
  return (
    <Box flexDirection="row" flexWrap="wrap" paddingTop="m" paddingHorizontal="s">
      {getUserFeatures(userType ? [userType] : []).map(({ name, icon, onPress }) => (
        <MenuItem key={name} title={name} icon={icon} onPress={() => onPress({ user, userType })} />
      ))}
    </Box>
  );
}

import { useEffect, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { FeatureTitle } from "../../../components/page/FeatureTitle";
import { BRANCH_APP_DATA } from "../../../core/branchConfig";
import { useAppSelector } from "../../../core/store";
import { Box } from "../../../core/theme";
import { onNotLogined, useUser } from "../../../core/user";
import { APP_PROFESSIONS, getProfessions, type Profession } from "../../roles";
import { easeLayout } from "../easeLayout";
import { ProfessionPager } from "./ProfessionPager";
import { ProfessionPicker } from "./ProfessionPicker";

/**
 * The user's roles, and the roles that they can ask for. Visitors, and users during the guided tour, see all roles as a
 * preview.
 */
export function ProfessionBox() {
  const { user, userProfessions } = useUser();
  const touring = useAppSelector(({ main }) => main.tour_app_beranda);
  const active = !!user && !touring;
  const [showsOthers, setShowsOthers] = useState(false);
  const scrollRef = useRef<ScrollView>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change the user's own roles come first again
  useEffect(() => setShowsOthers(false), [userProfessions.join(), active]);

  const ownRoles = getProfessions(userProfessions);
  const others = APP_PROFESSIONS.filter((row) => !ownRoles.includes(row));
  const showsOwn = ownRoles.length > 0 && !showsOthers;
  const shown = active ? (showsOwn ? ownRoles : others) : APP_PROFESSIONS;

  const swap = () => {
    scrollRef.current?.scrollTo({ x: 0, animated: true });
    easeLayout();
    setShowsOthers(!showsOthers);
  };
  const choose = ({ onPress }: Profession) => (active ? onPress({ user }) : onNotLogined());

  return (
    <Box marginTop="m">
      <Box marginHorizontal="m">
        <FeatureTitle
          title={active ? (showsOwn ? "Peran Anda" : "Pilih Peran Anda") : `Peran di ${BRANCH_APP_DATA.app_name}`}
          rightText={
            ownRoles.length && others.length ? (showsOwn ? "Tambah Peran Anda" : "Lihat Peran Anda") : undefined
          }
          onPress={ownRoles.length ? swap : undefined}
          marginBottom={0}
        />
      </Box>
      {user && ownRoles.length === 0 ? (
        <ProfessionPicker data={shown} onChoose={choose} />
      ) : (
        <ProfessionPager data={shown} onChoose={choose} scrollRef={scrollRef} />
      )}
    </Box>
  );
}

import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Rows } from "../../../components/list/Rows";
import { Avatar } from "../../../components/look/Avatar";
import { MainButton } from "../../../components/look/MainButton";
import { Spinner } from "../../../components/look/Spinner";
import { BackButton } from "../../../components/page/BackButton";
import { Container } from "../../../components/page/Container";
import { Failed } from "../../../components/page/Failed";
import { RefreshControl } from "../../../components/page/RefreshControl";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { useSignsOn } from "../../../components/page/useSignsOn";
import { usePage } from "../../../core/queries";
import { useAppSelector } from "../../../core/store";
import { Box, inkFor, Text } from "../../../core/theme";
import { useToday } from "../../../core/today";
import { useReturn } from "../../../core/useReturn";
import { useUser } from "../../../core/user";
import { capitalizeNames } from "../../../helpers/text";
import { BRANCH } from "../../../settings/app";
import { LectureCard } from "../LectureCard";
import { lectureList } from "../requests";

/** `user` is "dosen" for a lecturer, whose button leads to the check-in. For others it leads to the lectures. */
type Params = { user?: string } | undefined;

const MOST = 3;

/** Where lecturers and students of the college start from. */
export default function CampusHome({ route: { params }, navigation }: ScreenProps<Params>) {
  const { top } = useSafeAreaInsets();
  useSignsOn("primary");
  const { user } = useUser();
  const today = lectureList({ date: useToday() }, { page: 0, size: MOST });
  const { data, isFetching, error, refetch } = usePage({ ...today, showError: false });
  useReturn(today.name);
  const lectures = data?.items.slice(0, MOST) ?? [];
  return (
    <Container backgroundColor="background">
      <Box backgroundColor="primary" paddingBottom="m" style={{ paddingTop: top + 8 }}>
        <BackButton on="primary" />
        <Box alignItems="center" gap="s" paddingHorizontal="m">
          <Avatar title={user?.name} initial size={80} color="white" />
          <Text variant="title_2" color={inkFor("primary")} textAlign="center">
            {user?.name}
          </Text>
          {!!params?.user && (
            <Text variant="body_2" color={inkFor("primary")}>
              {capitalizeNames(params.user)}
            </Text>
          )}
        </Box>
      </Box>
      <ScrollView
        contentContainerStyle={{ padding: 16, gap: 16 }}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refetch} />}
      >
        <MainButton
          label="Presensi"
          onPress={() => navigation.navigate(params?.user === "dosen" ? "PresensiDosen" : "Dosen_Class_List")}
        />
        <Heading text="Presensi Hari Ini">{isFetching && <Spinner small />}</Heading>
        {error && !data && <Failed onRetry={refetch} error={error} backgroundColor="transparent" />}
        {data && !lectures.length && <Text variant="body_2">Anda tidak mempunyai kelas untuk hari ini</Text>}
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 16 }}>
          <Rows of={lectures}>
            {(lecture) => (
              <LectureCard
                lecture={lecture}
                onPress={() => navigation.navigate("StudentAttendance", { item: lecture })}
              />
            )}
          </Rows>
        </ScrollView>
        <Heading text="Kegiatan">
          <Text variant="caption">Selengkapnya</Text>
        </Heading>
        <Sample />
      </ScrollView>
    </Container>
  );
}

const Heading = ({ text, children }: { text: string; children: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between">
    <Text variant="subtitle_2" accessibilityRole="header">
      {text}
    </Text>
    {children}
  </Box>
);

/**
 * A made-up activity. It shows what this section will look like, since the service has no activities of the college.
 */
function Sample() {
  const institution = useAppSelector(({ main }) => main.pesantren?.name) ?? BRANCH.name;
  return (
    <Box padding="m" gap="xs" borderRadius="m" backgroundColor="white">
      <Text variant="subtitle_2">
        {`Lokakarya Penyusunan "Rencana Perkuliahan Semester" STAI ${institution} Kota Semarang`}
      </Text>
      <Text variant="caption">Selasa, 5 Oktober 2021</Text>
    </Box>
  );
}

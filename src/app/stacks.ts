import { stackOf } from "../components/page/routes";
import { accountRoutes } from "../features/account/routes";
import { admissionRoutes } from "../features/admission/routes";
import { alumniRoutes } from "../features/alumni/routes";
import { attendanceRoutes } from "../features/attendance/routes";
import { stationRoutes } from "../features/attendance/station/routes";
import { campusRoutes } from "../features/campus/routes";
import { cooperativeRoutes } from "../features/cooperative/routes";
import { securityRoutes } from "../features/credentials/routes";
import { dutyRoutes } from "../features/duty/routes";
import { homeroomRoutes, lessonRoutes, scoringRoutes, weightedRoutes } from "../features/evaluation/routes";
import { guardianRoutes } from "../features/guardian/routes";
import { homeRoutes } from "../features/home/routes";
import { islamiRoutes } from "../features/islami/routes";
import { libraryRoutes } from "../features/library/routes";
import { loketRoutes } from "../features/loket/routes";
import { marketplaceRoutes } from "../features/marketplace/routes";
import { picketRoutes } from "../features/picket/routes";
import { profileRoutes } from "../features/profile/routes";
import { quizRoutes } from "../features/quiz/routes";
import { eventRoutes, newsRoutes } from "../features/reading/routes";
import { achievementRoutes, recordRoutes } from "../features/records/routes";
import { librarianRoutes, staffRoutes } from "../features/staff/routes";
import { studentRoutes } from "../features/student-card/routes";
import { tahfidzRoutes } from "../features/tahfidz/routes";
import { tutorRoutes } from "../features/tutor/routes";
import { walletRoutes } from "../features/wallet/routes";
import { donationRoutes } from "../features/ziswaf/routes";

export const scoring = { screen: stackOf(scoringRoutes), header: false };
export const academics = {
  screen: stackOf({
    ...staffRoutes,
    ...recordRoutes,
    ...picketRoutes,
    ...tutorRoutes,
    ...campusRoutes,
    ...dutyRoutes,
    "Tandai Hadir": attendanceRoutes.add_participant_scan,
    "Catat NIS": attendanceRoutes.add_participant,
    nilai_akademik: scoring,
    ...weightedRoutes,
    perwalian: { screen: stackOf(homeroomRoutes), header: false },
  }),
  header: false,
};
export const achievement = { screen: stackOf(achievementRoutes), header: false };
export const attendance = { screen: stackOf({ ...attendanceRoutes, ...lessonRoutes }), header: false };
/** The screens of a phone that stands at a gate and takes attendance there. */
export const station = { screen: stackOf({ ...stationRoutes, attendance }), header: false };
export const library = { screen: stackOf({ ...librarianRoutes, ...libraryRoutes }), header: false };
export const koperasi = { screen: stackOf(cooperativeRoutes), header: false };

export const tahfidz = { screen: stackOf(tahfidzRoutes), header: false };
const quiz = { screen: stackOf(quizRoutes), header: false };

/** The stacks that the home tab and the counter's tab ("loket") have in common. */
const money = {
  wallet: { screen: stackOf(walletRoutes), header: false },
  student: { screen: stackOf({ ...studentRoutes, ...guardianRoutes, quiz, tahfidz }), header: false },
  donation: { screen: stackOf(donationRoutes), header: false },
};

export const Home = stackOf({
  ...homeRoutes,
  ...eventRoutes,
  ...newsRoutes,
  ...money,
  academics,
  ppdb: { screen: stackOf(admissionRoutes), header: false },
  koperasi,
  alumni: { screen: stackOf(alumniRoutes), header: false },
});
export const Islami = stackOf({ ...islamiRoutes, ...eventRoutes });
export const Loket = stackOf({ ...loketRoutes, banner_detail: newsRoutes.news_detail, ...money });
export const Marketplace = stackOf(marketplaceRoutes);
export const Profile = stackOf({
  ...profileRoutes,
  Daftar: { ...accountRoutes.register, title: "Daftar", header: true },
  ...securityRoutes,
});
export const Login = stackOf({ login: accountRoutes.login });

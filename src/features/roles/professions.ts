import { showToast } from "../../core/messages";
import { navigate, replace } from "../../core/navigation";
import type { User } from "../../core/records";
import { isOne, offered, type RoleId, type RoleName, roles } from "../../core/roles";
import { APP_ROLES } from "../../settings/app";
import { open, type Target } from "./target";

/** How a role's card looks and where it leads. The role's name stands in the core's table `roles`. */
interface Card {
  image: number;
  /** Whether the card opens the profile for this user. By default it does for everybody who has the role. */
  isHeldBy?: (user: User) => boolean;
  /** The profile. By default the screen `<id>_profile` of the stack "academics". */
  profile?: Target | ((user?: User) => Target | undefined);
  /** Where the user applies for the role. By default the general form, "role-verification". */
  apply?: Target;
}

/** A role without a screen `<id>_profile` has to name its profile. */
type CardOf<Id extends RoleId> = ["academics", `${Id}_profile`] extends Target ? Card : Card & { profile: object };

const everybody = () => true;
const campus = (user: string): Target => ["academics", "mahasiswa_register", { user }];
const hostel = (role: RoleId): Target => ["academics", "hostel-verification", { role }];

const cooperative = (user?: User): Target | undefined => {
  if (!user) return undefined;
  if (user.kopontren === 0) return ["koperasi", "waiting"];
  return ["koperasi", user.kopontren === 1 ? "home" : "register"];
};

/** The cards, in the order in which the screens show them. */
const cards = {
  teacher: {
    image: require("../../assets/profession/teacher.png"),
    isHeldBy: ({ teacher, teacher_madrasa }) => isOne(teacher) || isOne(teacher_madrasa),
  },
  ustadz: { image: require("../../assets/profession/ustadz.png") },
  security: { image: require("../../assets/profession/security.png") },
  counsellor: { image: require("../../assets/profession/counsellor.png") },
  paramedic: { image: require("../../assets/profession/paramedic.png") },
  lecturer: { image: require("../../assets/profession/lecturer.png"), isHeldBy: everybody, profile: campus("dosen") },
  mahasiswa: {
    image: require("../../assets/profession/mahasiswa.png"),
    isHeldBy: everybody,
    profile: campus("mahasiswa"),
  },
  picket: { image: require("../../assets/profession/picket.png") },
  tutor: { image: require("../../assets/profession/tutor.png") },
  alumni: {
    image: require("../../assets/profession/alumni.png"),
    isHeldBy: ({ alumni }) => isOne(alumni),
    profile: ["alumni", "profile"],
    apply: ["alumni", "welcome"],
  },
  librarian: { image: require("../../assets/profession/librarian.png"), profile: ["library", "profile"] },
  employee: { image: require("../../assets/profession/employee.png"), apply: ["academics", "employee_regis"] },
  catering: { image: require("../../assets/profession/catering.png"), apply: hostel("catering") },
  laundry: { image: require("../../assets/profession/laundry.png"), apply: hostel("laundry") },
  driver: { image: require("../../assets/profession/driver.png"), apply: hostel("driver") },
  kopontren: { image: require("../../assets/profession/kopontren.png"), isHeldBy: everybody, profile: cooperative },
} satisfies { [Id in RoleId]?: CardOf<Id> };

type CardId = keyof typeof cards;
const entries = Object.entries(cards) as [CardId, Card][];

/** The id of a role's card. A teacher at a madrasah shares the card of a teacher, but has a picture of their own. */
const idOf = (id: string): CardId | undefined => {
  const cardId = id === "teacher_madrasa" ? "teacher" : id;
  return Object.hasOwn(cards, cardId) ? (cardId as CardId) : undefined;
};

export const professionIcons = {
  ...(Object.fromEntries(entries.map(([id, { image }]) => [id, image])) as Record<CardId, number>),
  teacher_madrasa: require("../../assets/profession/teacher_madrasa.png") as number,
};

export function getProfessionName(id: string): string | undefined {
  const known = idOf(id);
  return known && roles[known].name;
}

/** Opens a role's profile. With any mode but "navigate" the profile replaces the present screen. */
export function onNavigateToProfessionProfile(id: string, mode = "navigate", user?: User): void {
  const known = idOf(id);
  if (!known) return;
  const { profile = ["academics", `${known}_profile`] as Target }: Card = cards[known];
  const target = typeof profile === "function" ? profile(user) : profile;
  if (target) open(target, mode === "navigate" ? navigate : replace);
}

export const onUserVerification = () =>
  showToast("Silahkan Verifikasi Diri terlebih dahulu dengen mengklik Verifikasi Diri");

export const onRoleVerification = (role: string) => open(["academics", "role-verification", { role }]);

/** A role's card, as the screens use it. */
export interface Profession {
  id: CardId;
  name: RoleName;
  image: number;
  /** Opens the role's profile or, if the user doesn't have the role, the form to apply for it. */
  onPress: (context: { user?: User }) => void;
}

export const professions: Profession[] = entries.map(([id, { image, isHeldBy = roles[id].isHeldBy, apply }]) => ({
  id,
  name: roles[id].name,
  image,
  onPress: ({ user }) => {
    if (user?.account_kyc !== "approved") onUserVerification();
    else if (isHeldBy(user)) onNavigateToProfessionProfile(id, "navigate", user);
    else if (apply) open(apply);
    else onRoleVerification(id);
  },
}));

/** The cards of the roles with these names. Roles that this build doesn't offer are left out. */
export function getProfessions(names: readonly string[] = [], list = professions): Profession[] {
  const offeredNames = offered(names);
  return list.filter(({ name }) => offeredNames.includes(name));
}

export const APP_PROFESSIONS = getProfessions(APP_ROLES);

import { refuse } from "./answers";
import { now } from "./clock";
import { type Account, normalPhone } from "./data/accounts";
import { type Application, flags, type PlaceKind, placesOf, workNames } from "./data/staff";
import { db } from "./state";

export const applicationsOf = (user: number, role: string): Application[] =>
  db.applications.filter((one) => one.user === user && one.role === role);

/** What somebody asks for, by the kind of place; a role without places is asked for by an empty wish. */
type Wish = Partial<Record<PlaceKind, unknown>>;

/** Notes what somebody asks for. What waits or was approved stays as it is; what was rejected is asked for anew. */
export function apply({ id: user }: Account, role: string, wish: Wish = {}, more?: Partial<Application>): void {
  const kinds = Object.entries(wish) as [PlaceKind, unknown][];
  const places = kinds.flatMap(([kind, wanted]) => {
    const offered = placesOf(role, kind).map(({ id }) => id);
    const ids = wanted === "all" ? offered : (Array.isArray(wanted) ? wanted : []).map(Number);
    return offered.filter((id) => ids.includes(id)).map((place) => ({ kind, place }));
  });
  if (kinds.length && !places.length) refuse("Pilih minimal satu tempat tugas.");
  const created_on = now();
  const asked: Pick<Application, "kind" | "place">[] = kinds.length ? places : [{ kind: "status" }];
  for (const { kind, place } of asked) {
    const before = applicationsOf(user, role).find((one) => one.kind === kind && one.place === place);
    if (before && before.decision !== "rejected") continue;
    db.applications = db.applications.filter((one) => one !== before);
    db.applications.push({ user, role, kind, place, decision: "waiting", created_on, ...more });
  }
}

/** What the administrators say to all that somebody asks for in a role; the user's flags follow from it. */
export function decide(
  phone: string,
  role: string,
  decision: "approved" | "rejected",
  decision_remarks?: string,
): void {
  const account = db.accounts.find((one) => one.phone === normalPhone(phone));
  if (!account) throw new Error(`There is no account with the number ${phone}.`);
  for (const one of applicationsOf(account.id, role))
    if (one.decision === "waiting")
      Object.assign(one, { decision, decision_remarks, decision_admin_name: "Administrasi" });
  const flag = flags[role];
  if (flag && decision === "approved") Object.assign(account, { [flag]: 1 });
}

const approved = (user: number, role: string) =>
  applicationsOf(user, role).filter(({ decision }) => decision === "approved");

/** The id of somebody's record in a role; nothing when they don't have the role. */
export const recordId = (user: number, role: string): number | undefined =>
  approved(user, role).length || (role === "teacher" && approved(user, "teacher_madrasa").length)
    ? user * 100 + Object.keys(flags).indexOf(role)
    : undefined;

/** Where somebody works in a role. */
export const placesAt = (user: number, role: string, kind: PlaceKind) =>
  approved(user, role)
    .filter((one) => one.kind === kind)
    .flatMap(({ place }) => placesOf(role, kind).filter(({ id }) => id === place));

/** How the employees' service calls what somebody does. */
export const worksOf = (user: number): string[] =>
  Object.keys(flags).flatMap((role) =>
    approved(user, role)
      .slice(0, 1)
      .map(({ work }) => work ?? workNames[role] ?? role),
  );

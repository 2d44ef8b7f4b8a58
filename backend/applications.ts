import { refuse } from "./answers";
import { now } from "./clock";
import { type Account, normalPhone } from "./data/accounts";
import { type Application, flags, type PlaceKind, placesOf, workNames } from "./data/staff";
import { db } from "./state";

export const applicationsOf = (user: number, role: string): Application[] =>
  db.applications.filter((one) => one.user === user && one.role === role);

/** The places where a user wants to have a role: a list of ids, or "all". Empty for a role without places. */
type Wish = Partial<Record<PlaceKind, unknown>>;

/**
 * Records that a user applies for a role, once for each place. An application that waits or was approved stays as it
 * is; a rejected one is made anew.
 */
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

/**
 * Decides, as the institution's administrators do, about a user's waiting applications for a role. A user who is
 * approved gets the role's flag in their account.
 */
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

/** The id of a user's staff record in a role; undefined if they don't have the role. */
export const recordId = (user: number, role: string): number | undefined =>
  approved(user, role).length || (role === "teacher" && approved(user, "teacher_madrasa").length)
    ? user * 100 + Object.keys(flags).indexOf(role)
    : undefined;

/** The schools, dormitories or buildings where a user works in a role. */
export const placesAt = (user: number, role: string, kind: PlaceKind) =>
  approved(user, role)
    .filter((one) => one.kind === kind)
    .flatMap(({ place }) => placesOf(role, kind).filter(({ id }) => id === place));

/** What a user works as, in the words of the employees' service. */
export const worksOf = (user: number): string[] =>
  Object.keys(flags).flatMap((role) =>
    approved(user, role)
      .slice(0, 1)
      .map(({ work }) => work ?? workNames[role] ?? role),
  );

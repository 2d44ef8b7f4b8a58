/*
 * Takes a signed-in user's applications for staff roles and reports what became of them. The POST
 * routes turn their differing request bodies into one shape, a wish of places by kind, and hand it
 * to `apply`. The GET routes read back by user id and role: `byRole` groups applications under
 * their roles, while `recordOf` describes a role that the user already holds. The user comes from
 * the session, not from the request. The school list is the exception and needs no sign-in here.
 */
import { type Context, Hono } from "hono";
import { isMadrasah } from "../../src/helpers/schools";
import { body, ok, page, refuse } from "../answers";
import { applicationsOf, apply, placesAt, recordId } from "../applications";
import { type Application, flags, type PlaceKind, placesOf } from "../data/staff";
import { schools } from "../data/students";
import { signedIn } from "../session";

const singular = { schools: "school", dormitories: "dormitory", buildings: "building" };

/** An application for a role at one place, as the service sends it. */
function entryOf({ user: _, role, kind, place: id, ...entry }: Application) {
  // This kind names no place and has no entry in `singular`, so it has to leave before the lookup
  // below.
  if (kind === "status") return { ...entry, school_name: "PP. Baitul Vanora" };
  const place = placesOf(role, kind).find((one) => one.id === id);
  // Spreading the empty object adds no key, so places without a level are sent without
  // `school_level`.
  const level = place && "level" in place ? { school_level: place.level } : {};
  return { ...entry, [`${singular[kind]}_id`]: id, [`${singular[kind]}_name`]: place?.name, ...level };
}

function verificationsOf(user: number, role: string) {
  // Fetched once and then split by kind. A kind without applications gives an empty list, so the
  // reply keeps its four keys.
  const all = applicationsOf(user, role);
  const of = (kind: Application["kind"]) => all.filter((one) => one.kind === kind).map(entryOf);
  return { schools: of("schools"), dormitories: of("dormitories"), buildings: of("buildings"), status: of("status") };
}

/** Replies with what `describe` returns for each role that the user has applied for. */
const byRole = <Value>(c: Context, describe: (user: number, role: string) => Value) => {
  const { id } = signedIn(c);
  // An empty list has length 0 and drops the role, so a `describe` that takes the first
  // application finds one.
  const roles = Object.keys(flags).filter((role) => applicationsOf(id, role).length);
  return ok(c, Object.fromEntries(roles.map((role) => [role, describe(id, role)])));
};

/** Users apply for these roles without naming a place. */
const placeless = ["ustadz", "paramedic", "employee"];

/** The places that an application names: all places of a kind, or a list of ids. */
const wished = (type: unknown, chosen: unknown) => (type === "all" ? "all" : chosen);

/** The user's staff record in a role. Only for users who have the role. */
function recordOf(c: Context, role: string) {
  const { id: user, name } = signedIn(c);
  // The `??` counts on `refuse` not returning, here and in the other handlers: the code after it
  // uses the value unchecked.
  const id = recordId(user, role) ?? refuse("Data tidak ditemukan.", 404);
  const at = (kind: PlaceKind, as = role) =>
    placesAt(user, as, kind).map((place) => ({
      [`${singular[kind]}_id`]: place.id,
      [`${singular[kind]}_name`]: place.name,
      ...("level" in place && { school_level: place.level }),
    }));
  // A teacher's madrasahs are stored under a role of their own. They are read with that role and
  // appended to the other schools.
  const both = role === "teacher" ? at("schools", "teacher_madrasa") : [];
  return { id, name, schools: [...at("schools"), ...both], dormitories: at("dormitories") };
}

/** A part of the academic service: staff, and applications for a role. */
export const staff = new Hono()
  .get("/school", (c) => {
    const { school_only, madrasa_only, ...query } = c.req.query();
    // With neither switch set both sorts pass; `school_only` drops the madrasahs and
    // `madrasa_only` drops the rest.
    const wanted = schools.filter(({ level }) => (isMadrasah(level) ? !school_only : !madrasa_only));
    return ok(c, page(wanted, query));
  })
  .get("/academic/teacher/verification/user/v2", (c) =>
    byRole(c, (user, role) => ({ verifications: verificationsOf(user, role) })),
  )
  .get("/academic/teacher/verification/user", (c) => byRole(c, (user, role) => applicationsOf(user, role)[0]))
  .post("/academic/teacher/apply", async (c) => {
    const { apply_role, school_id, school_type } = await body(c);
    const role = String(apply_role);
    if (!flags[role]) refuse("Peran tidak dikenal.");
    // For example, `school_type` "all" wishes for "all", and another type passes `school_id` on as
    // it came.
    apply(signedIn(c), role, placeless.includes(role) ? undefined : { schools: wished(school_type, school_id) });
    return ok(c);
  })
  .post("/academic/tutor/apply", async (c) => {
    apply(signedIn(c), "tutor", { schools: (await body(c)).school_id });
    return ok(c);
  })
  .post("/picket/role", async (c) => {
    const { school_type, schools = [] } = await body(c);
    // Schools arrive here as objects, so [{ id: 3 }, { id: 5 }] becomes [3, 5]. The default list
    // keeps `map` working when a request sends just the type.
    const ids = (schools as { id: number }[]).map(({ id }) => id);
    apply(signedIn(c), "picket", { schools: wished(school_type, ids) });
    return ok(c);
  })
  .post("/security/request", async (c) => {
    const { school_type, schools, dormitory_type, dormitories } = await body(c);
    const wish = { schools: wished(school_type, schools), dormitories: wished(dormitory_type, dormitories) };
    apply(signedIn(c), "security", wish);
    return ok(c);
  })
  .get("/academic/teacher", (c) => ok(c, recordOf(c, "teacher")))
  .get("/academic/ustadz/single", (c) => {
    // A missing `user_id` becomes NaN, which equals no id, so that request is refused too.
    if (Number(c.req.query("user_id")) !== signedIn(c).id) refuse("Anda tidak berhak melihat data ini.", 403);
    return ok(c, recordOf(c, "ustadz"));
  })
  .get("/academic/counsellor/profile", (c) => ok(c, recordOf(c, "counsellor")))
  .get("/academic/tutor", (c) => ok(c, recordOf(c, "tutor")))
  .get("/security/single", (c) => ok(c, recordOf(c, "security")))
  .get("/academic/:role/school/history", (c) => {
    const { schools } = recordOf(c, c.req.param("role"));
    // The former school below holds id 1, so two current schools get 2 and 3. The spread can't
    // overwrite these, because `at` names its key `school_id`.
    const now = schools.map((school, index) => ({ id: index + 2, ...school, start: "2026-07-13", active: 1 }));
    const former = { id: 1, school_name: "SD Baitul Vanora", start: "2023-07-17", end: "2026-06-20", active: 0 };
    return ok(c, page([...now, former], c.req.query()));
  });

import { Hono } from "hono";
import { matches, ok, page } from "../answers";
import { contacts } from "../data/institution";
import { classes, dormitories } from "../data/students";
import { signedIn } from "../session";
import { db } from "../state";
import { activities } from "./activities";

const filters = ["school_id", "class_id", "dormitory_id"] as const;

export const academics = new Hono()
  .route("/activity", activities)
  .get("/customer/service/list", (c) => ok(c, { items: contacts }))
  .get("/dormitory", (c) => ok(c, page(dormitories, c.req.query())))
  .get("/academic/school/class/list", (c) => {
    const school = Number(c.req.query("school_id"));
    return ok(c, page(school ? classes.filter(({ school_id }) => school_id === school) : classes, c.req.query()));
  })
  .get("/academic/student/list", (c) => {
    signedIn(c);
    const query = c.req.query();
    const found = db.students.filter(
      (student) =>
        (matches(student.name, query.search) || matches(student.nis, query.search)) &&
        filters.every((field) => !query[field] || String(student[field]) === query[field]),
    );
    return ok(c, page(found, query));
  });

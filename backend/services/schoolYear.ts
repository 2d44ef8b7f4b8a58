import { Hono } from "hono";
import { ok, page } from "../answers";
import { periods } from "../data/periods";
import { organizations, programs } from "../data/scores";
import { guardianOf } from "../rights";
import { signedIn } from "../session";

/** A part of the academic service: semesters, and the programmes and organisations that a pupil takes part in. */
export const schoolYear = new Hono()
  .get("/academic/period", (c) => {
    signedIn(c);
    const school_id = Number(c.req.query("school_id"));
    const all = periods().map((period) => ({ ...period, school_id }));
    return ok(c, page(all, c.req.query()));
  })
  .get("/program/student/list", (c) => {
    const student = Number(c.req.query("student_id"));
    guardianOf(c, student);
    const mine = programs.filter(({ students }) => students.includes(student));
    const items = mine.map(({ id, name }) => ({ program_id: id, program_name: name }));
    return ok(c, page(items, c.req.query()));
  })
  .get("/organization/students", (c) => {
    const student = Number(c.req.query("student_id"));
    guardianOf(c, student);
    const mine = organizations.filter(({ students }) => students.includes(student));
    const items = mine.map(({ students: _, ...organization }) => organization);
    return ok(c, page(items, c.req.query()));
  });

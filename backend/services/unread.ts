import { Hono } from "hono";
import { body, ok } from "../answers";
import { noticesOf } from "../data/students";
import { guardianOf } from "../rights";
import { db } from "../state";

/** A part of the academic service: how many notices about a pupil a guardian hasn't read yet. */
export const unread = new Hono()
  .get("/academic/notifications/statistic", (c) => {
    const student = Number(c.req.query("student_id"));
    const { id } = guardianOf(c, student);
    const left = noticesOf(student).map(({ topic, count, waiting }) => [
      count,
      db.readTopics.has(`${id}/${student}/${topic}`) ? 0 : waiting,
    ]);
    return ok(c, Object.fromEntries(left));
  })
  .patch("/academic/notifications/read", async (c) => {
    const { topic, student_id } = await body(c);
    const { id } = guardianOf(c, Number(student_id));
    db.readTopics.add(`${id}/${student_id}/${topic}`);
    return ok(c);
  });

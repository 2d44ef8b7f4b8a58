/*
 * Users search booklets and questions, and ask, change or delete questions of their own. Both
 * searches share replyFound, which gets a function that finds the topics of an entry. Changes pass
 * ownQuestion for the right and sentQuestion for the content, and work on the shared db.questions.
 */
import { type Context, Hono } from "hono";
import type { ExpertQuestion } from "../../src/features/islami/records";
import type { Question } from "../../src/features/islami/requests";
import { body, matches, ok, page, refuse } from "../answers";
import { booklets, topics, topicsOf } from "../data/experts";
import { signedIn } from "../session";
import { db, newId } from "../state";

type EntryTopics = { topic_id?: number; topic_name: string }[] | undefined;

/** Replies with the questions or booklets that the request searches for. */
function replyFound<Entry extends { title: string }>(
  c: Context,
  entries: Entry[],
  topicsIn: (entry: Entry) => EntryTopics,
) {
  // The search terms are taken out here, so that page receives only the rest of the query.
  const { search, topic_id, ...query } = c.req.query();
  const { name } = topics.find(({ id }) => String(id) === topic_id) ?? {};
  // Topics are compared by name because entries may lack a topic_id. If the request names an
  // unknown topic, name is undefined and no entry matches, whereas without a topic every entry
  // passes.
  const isWanted = (entry: Entry) => !topic_id || !!topicsIn(entry)?.some(({ topic_name }) => topic_name === name);
  return ok(
    c,
    page(
      entries.filter((entry) => matches(entry.title, search) && isWanted(entry)),
      query,
    ),
  );
}

/** The question that a request changes. Only the user who has asked the question may do that. */
function ownQuestion(c: Context): ExpertQuestion {
  const asker = signedIn(c);
  // The id in the path is text, hence the comparison as strings. The stored object itself is
  // returned, so callers can change it in place or find it by identity.
  const question = db.questions.find(({ id }) => String(id) === c.req.param("id"));
  if (!question) return refuse("Pertanyaan tidak ditemukan.", 404);
  return question.inquirer_id === asker.id
    ? question
    : refuse("Pertanyaan hanya dapat diubah oleh yang menanyakannya.", 403);
}

async function sentQuestion(c: Context) {
  const sent = (await body(c)) as Partial<Question>;
  // Trimming comes before the check, so a title of blanks alone counts as empty.
  const title = String(sent.title ?? "").trim();
  const description = String(sent.description ?? "").trim();
  if (!title || !description) refuse("Pertanyaan dan deskripsinya wajib diisi.");
  // Only these four fields can come from a request. When a question is changed, its id, answer and
  // inquirer_id therefore stay as they are.
  return {
    title,
    description,
    thumbnail: String(sent.thumbnail ?? ""),
    learn_from_expert_topics: topicsOf((sent.topics ?? []).map(({ id }) => id)),
  };
}

/** A part of the academic service: questions to an ustadz, a teacher of religion, and booklets for everybody. */
export const experts = new Hono()
  .get("/library", (c) => replyFound(c, booklets, ({ learning_material_topics }) => learning_material_topics))
  .get("/library/experts", (c) => replyFound(c, db.questions, (question) => question.learn_from_expert_topics))
  .get("/library/experts/topics", (c) => ok(c, topics))
  .post("/library/experts", async (c) => {
    const asker = signedIn(c);
    const id = newId(db.questions);
    const question = { id, ...(await sentQuestion(c)), expert: "", status: "", answer: "", inquirer_id: asker.id };
    db.questions.unshift(question);
    return ok(c, question);
  })
  .post("/library/experts/:id", async (c) => ok(c, Object.assign(ownQuestion(c), await sentQuestion(c))))
  .get("/library/experts/:id/delete", (c) => {
    const question = ownQuestion(c);
    // Comparing by identity removes exactly the question that ownQuestion has approved.
    db.questions = db.questions.filter((other) => other !== question);
    return ok(c, question);
  });

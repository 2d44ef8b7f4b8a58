import { type Context, Hono } from "hono";
import type { ExpertQuestion } from "../../src/features/islami/records";
import type { Question } from "../../src/features/islami/requests";
import { body, matches, ok, page, refuse } from "../answers";
import { booklets, topics, topicsOf } from "../data/experts";
import { signedIn } from "../session";
import { db, newId } from "../state";

type Sorted = { topic_id?: number; topic_name: string }[] | undefined;

/** The part of a list that a reader has asked for. */
function found<Entry extends { title: string }>(c: Context, entries: Entry[], sorted: (entry: Entry) => Sorted) {
  const { search, topic_id, ...query } = c.req.query();
  const { name } = topics.find(({ id }) => String(id) === topic_id) ?? {};
  const isWanted = (entry: Entry) => !topic_id || !!sorted(entry)?.some(({ topic_name }) => topic_name === name);
  return ok(
    c,
    page(
      entries.filter((entry) => matches(entry.title, search) && isWanted(entry)),
      query,
    ),
  );
}

/** Only who has asked a question can change it. */
function own(c: Context): ExpertQuestion {
  const asker = signedIn(c);
  const question = db.questions.find(({ id }) => String(id) === c.req.param("id"));
  if (!question) return refuse("Pertanyaan tidak ditemukan.", 404);
  return question.inquirer_id === asker.id
    ? question
    : refuse("Pertanyaan hanya dapat diubah oleh yang menanyakannya.", 403);
}

async function written(c: Context) {
  const sent = (await body(c)) as Partial<Question>;
  const title = String(sent.title ?? "").trim();
  const description = String(sent.description ?? "").trim();
  if (!title || !description) refuse("Pertanyaan dan deskripsinya wajib diisi.");
  return {
    title,
    description,
    thumbnail: String(sent.thumbnail ?? ""),
    learn_from_expert_topics: topicsOf((sent.topics ?? []).map(({ id }) => id)),
  };
}

/** Questions to an ustadz, and the booklets that anybody may read. */
export const experts = new Hono()
  .get("/library", (c) => found(c, booklets, ({ learning_material_topics }) => learning_material_topics))
  .get("/library/experts", (c) => found(c, db.questions, (question) => question.learn_from_expert_topics))
  .get("/library/experts/topics", (c) => ok(c, topics))
  .post("/library/experts", async (c) => {
    const asker = signedIn(c);
    const id = newId(db.questions);
    const question = { id, ...(await written(c)), expert: "", status: "", answer: "", inquirer_id: asker.id };
    db.questions.unshift(question);
    return ok(c, question);
  })
  .post("/library/experts/:id", async (c) => ok(c, Object.assign(own(c), await written(c))))
  .get("/library/experts/:id/delete", (c) => {
    const question = own(c);
    db.questions = db.questions.filter((other) => other !== question);
    return ok(c, question);
  });

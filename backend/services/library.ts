import { Hono } from "hono";
import { body, ok, page } from "../answers";
import { apply } from "../applications";
import { buildings } from "../data/staff";
import { signedIn } from "../session";

export const library = new Hono()
  .get("/libraryBuilding", (c) => ok(c, page(buildings, c.req.query())))
  .post("/librarian_verification/apply", async (c) => {
    apply(signedIn(c), "librarian", { buildings: (await body(c)).building_list });
    return ok(c);
  });

import { Hono } from "hono";
import { body, matches, ok } from "../answers";
import { placeAt, places } from "../data/institution";

export const geo = new Hono()
  .post("/geolocation", async (c) => {
    const { lat, long } = await body(c);
    return ok(c, placeAt(lat, long));
  })
  // The real service sends this reply without `status`, unlike all others.
  .get("/geolocation/city", (c) =>
    c.json({
      data: places
        .filter(({ city_name }) => matches(city_name, c.req.query("search")))
        .map(({ city_id, city_name }) => ({ id: city_id, name: city_name })),
    }),
  );

import { Hono } from "hono";
import { body, matches, ok } from "../answers";
import { placeAt, places } from "../data/institution";

export const geo = new Hono()
  .post("/geolocation", async (c) => {
    const { lat, long } = await body(c);
    return ok(c, placeAt(lat, long));
  })
  .get("/geolocation/city", (c) =>
    ok(
      c,
      places
        .filter(({ city_name }) => matches(city_name, c.req.query("search")))
        .map(({ city_id, city_name }) => ({ id: city_id, name: city_name })),
    ),
  );

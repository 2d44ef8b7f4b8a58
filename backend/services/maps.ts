import { Hono } from "hono";
import { matches } from "../answers";
import { places } from "../data/institution";

const named = places.map(({ village_name, district_name, city_name, province_name, village_lat, village_long }) => ({
  description: [village_name, district_name, city_name, province_name].join(", "),
  geometry: { location: { lat: village_lat, lng: village_long } },
}));

/**
 * The search for places by their names. Its replies lack the fields `status` and `data` that all other services send.
 */
export const maps = new Hono()
  .get("/place/autocomplete/json", (c) =>
    c.json({ predictions: named.filter(({ description }) => matches(description, c.req.query("input"))) }),
  )
  .get("/geocode/json", (c) =>
    c.json({ results: named.filter(({ description }) => description === c.req.query("address")) }),
  );

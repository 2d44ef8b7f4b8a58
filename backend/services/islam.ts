import { Hono } from "hono";
import { ok, page } from "../answers";
import { placeAt } from "../data/institution";
import { articles, banners, events, newsItems, talks } from "../data/media";
import { calendarDay } from "../data/prayer";
import { chapters } from "../data/recitation";

export const islam = new Hono()
  .get("/quran/chapters", (c) => ok(c, chapters))
  .get("/banner/list", (c) => ok(c, banners))
  .get("/news/list", (c) => ok(c, page(newsItems, c.req.query())))
  .get("/article/list", (c) => ok(c, page(articles, c.req.query())))
  .get("/event/list", (c) => ok(c, page(events, c.req.query())))
  .get("/event/taushiah/list", (c) => ok(c, page(talks, c.req.query())))
  // A gram of gold, in rupiah.
  .get("/exchange/rate", (c) => ok(c, { price: 1_000_000 }))
  .get("/calender/current", (c) => {
    const { city_name } = placeAt(c.req.header("X-Lat"), c.req.header("X-Long"));
    return ok(c, { ...calendarDay(new Date()), geolocation: { city_name } });
  });

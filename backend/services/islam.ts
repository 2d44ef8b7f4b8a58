/*
 * Religious texts, media and calendar data are served here for reading only, without asking who
 * the user is. Most requests pass prepared data on, some of it cut into pages, while the calendar
 * is computed from the position in the request headers.
 */
import { Hono } from "hono";
import { ok, page } from "../answers";
import { placeAt } from "../data/institution";
import { articles, banners, events, newsItems, quotes, talks } from "../data/media";
import { calendarDay, calendarMonth } from "../data/prayer";
import { quran } from "../data/quran";
import { dailyHadiths, dhikrs, doas, hadithBooks, hadithsOf, recitationsOf, worships } from "../data/worship";

/**
 * Surahs are numbered from 1 but verses are stored from index 0, so surah_id 1 reads entry 0. An
 * unknown or missing number gives an empty page instead of an error.
 */
export const islam = new Hono()
  .get("/quran/chapters", (c) => ok(c, quran().chapters))
  .get("/quran/verses/v2", (c) => ok(c, page(quran().verses[Number(c.req.query("surah_id")) - 1] ?? [], c.req.query())))
  .get("/dzikir/list", (c) => ok(c, dhikrs()))
  .get("/worship/list", (c) => ok(c, worships))
  .get("/doa/list", (c) => ok(c, doas))
  .get("/doa/:id/recitation", (c) => ok(c, recitationsOf(Number(c.req.param("id")))))
  .get("/hadith/daily/list", (c) => ok(c, dailyHadiths))
  .get("/hadith/book", (c) => ok(c, hadithBooks))
  .get("/hadith/book/:source", (c) => ok(c, page(hadithsOf(c.req.param("source")), c.req.query())))
  .get("/banner/list", (c) => ok(c, banners))
  .get("/news/list", (c) => ok(c, page(newsItems, c.req.query())))
  .get("/article/list", (c) => ok(c, page(articles, c.req.query())))
  .get("/event/list", (c) => ok(c, page(events, c.req.query())))
  .get("/event/taushiah/list", (c) => ok(c, page(talks, c.req.query())))
  .get("/quotes/list", (c) => ok(c, page(quotes, c.req.query())))
  // The price of a gram of gold, in rupiah.
  .get("/exchange/rate", (c) => ok(c, { price: 1_000_000 }))
  .get("/calender/current", (c) => {
    // The longitude is needed twice: with the latitude to find the city, and alone for the
    // calendar day.
    const long = c.req.header("X-Long");
    const { city_name } = placeAt(c.req.header("X-Lat"), long);
    return ok(c, { ...calendarDay(new Date(), long), geolocation: { city_name } });
  })
  .get("/calender", (c) => {
    const { year, month } = c.req.query();
    // Year and month arrive as text and are converted here, while the longitude is passed on as
    // the header has it.
    return ok(c, calendarMonth(Number(year), Number(month), c.req.header("X-Long")));
  });

import { Hono } from "hono";
import { ok, refuse } from "../answers";
import { drawPicture } from "../data/pictures";
import { db } from "../state";

const kept = (bytes: ArrayBuffer | string, type: string) =>
  new Response(bytes, { headers: { "Content-Type": type, "Cache-Control": "max-age=3600" } });

export const assets = new Hono()
  .post("/upload", async (c) => {
    const { location, file } = await c.req.parseBody();
    if (!(file instanceof File)) return refuse("Berkas tidak ditemukan.");
    const address = `/assets/files/${String(location || "lain").replace(/^\/+|\/+$/g, "")}/${crypto.randomUUID()}`;
    db.files.set(address, { type: file.type, bytes: await file.arrayBuffer() });
    return ok(c, address);
  })
  .get("/files/*", (c) => {
    const file = db.files.get(decodeURIComponent(c.req.path)) ?? refuse("Berkas tidak ditemukan.", 404);
    return kept(file.bytes, file.type);
  })
  .get("/pictures/:name", (c) => {
    const drawn = drawPicture(c.req.param("name").replace(".svg", "")) ?? refuse("Gambar tidak ditemukan.", 404);
    return kept(drawn, "image/svg+xml");
  });

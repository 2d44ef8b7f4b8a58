import type { Context } from "hono";
import { HTTPException } from "hono/http-exception";
import type { ContentfulStatusCode } from "hono/utils/http-status";
import { DAY, now } from "./clock";

type Row = Record<string, unknown>;

/** A successful reply. Pictures and files are kept as "/assets/..." and leave with the address that the caller used. */
export function ok(c: Context, data: unknown = null): Response {
  const { origin } = new URL(c.req.url);
  const full = (_: string, value: unknown) =>
    typeof value === "string" && value.startsWith("/assets/") ? origin + value : value;
  return new Response(JSON.stringify({ status: "success", data, status_code: 200 }, full), {
    headers: { "Content-Type": "application/json" },
  });
}

/** Ends a request from anywhere inside its handler; the user reads the message. */
export function refuse(message: string, code: ContentfulStatusCode = 400): never {
  throw new HTTPException(code, { message });
}

export const refusal = (c: Context, message: string, code: ContentfulStatusCode) =>
  c.json({ status: "error", status_code: code, error_message: message }, code);

/** The part of a list that was asked for: the whole of it unless a size is named. */
export function page<Item>(list: Item[], { pagination, page: number, size }: Record<string, string>) {
  const whole = pagination === "false" || (!pagination && !size);
  const length = whole ? list.length : Number(size) || 10;
  const current_page = whole ? 0 : Number(number) || 0;
  return {
    items: list.slice(current_page * length, (current_page + 1) * length),
    current_page,
    total_pages: length ? Math.ceil(list.length / length) : 0,
    total_items: list.length,
  };
}

/** A history's rows between two days, "YYYY-MM-DD", both included. The days to come have none. */
export function within<Entry extends { created_on?: string }>(history: Entry[], range: Row): Entry[] {
  const latest = now(2 * DAY).slice(0, 10);
  const { date_start = "", date_end = latest } = range;
  if (String(date_end) > latest) refuse("Rentang tanggal tidak berlaku.");
  return history.filter(({ created_on = "" }) => {
    const day = created_on.slice(0, 10);
    return day >= String(date_start) && day <= String(date_end);
  });
}

export const matches = (text: unknown, search = "") => String(text).toLowerCase().includes(search.trim().toLowerCase());

/** A JSON body's fields; a body that is none has no fields. */
export const body = async (c: Context): Promise<Row> => (await c.req.json().catch(() => undefined)) ?? {};

import { isReachable } from "../device/network";
import { baseAddress, type EndpointKey, join } from "./endpoints";
import type { RequestHeaders } from "./headers";
import { showToast } from "./messages";
import { replace } from "./navigation";
import { clearUser } from "./slices/main";
import { store } from "./store";

export type Method = "get" | "post" | "patch" | "delete";
type Value = string | number | boolean | null | undefined;

/** One request to a service, as a feature's requests.ts describes it. `Data` is what a successful reply holds. */
export interface Call<Data = unknown> {
  /** Under this name the reply is cached and refreshed. */
  name: string;
  /** Without one, `url` is a full address. */
  endpoint?: EndpointKey;
  url: string;
  method?: Method;
  params?: Record<string, Value>;
  body?: object;
  addOnHeaders?: RequestHeaders;
  /** Never set; it carries the type. */
  readonly data?: Data;
}

/** The body of every service's reply. */
export interface ApiEnvelope<Data = unknown> {
  status: "success" | "error";
  data?: Data;
  status_code?: number;
  error_message?: string;
}

export interface Answer<Data> {
  envelope: ApiEnvelope<Data>;
  /** Whether the service itself has spoken; false for a lost reply or a gateway's error page. */
  own: boolean;
  /** Missing when no reply arrived. */
  httpStatus?: number;
}

/** Writes a path with its values encoded: path`students/${id}/bills`. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): string =>
  String.raw({ raw: texts }, ...values.map(encodeURIComponent));

export const getHeaders = (): RequestHeaders => store.getState().main.headers;

/** The full address of a call, its parameters encoded and absent ones left out. */
export function addressOf({ endpoint, url, params = {} }: Omit<Call, "name">): string {
  const address = endpoint ? join(baseAddress(endpoint, store.getState().api.mode), url) : url;
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join("&");
  return query ? `${address}${address.includes("?") ? "&" : "?"}${query}` : address;
}

/**
 * Sends a call once and never fails: whatever goes wrong becomes an envelope of status "error", and the user is told.
 * With a `limit` in milliseconds a reply that takes longer counts as lost.
 */
export async function exchange<Data>(
  call: Omit<Call<Data>, "name">,
  errorToast = true,
  limit?: number,
): Promise<Answer<Data>> {
  const { method = "get", body, addOnHeaders } = call;
  const headers: RequestHeaders = { ...getHeaders(), ...addOnHeaders };
  const carriesBody = body && (method === "post" || method === "patch");
  // The platform itself names a form's type, together with the boundary between its parts.
  if (carriesBody && body instanceof FormData) delete headers["Content-Type"];
  const init = {
    method: method.toUpperCase(),
    headers,
    body: carriesBody ? (body instanceof FormData ? body : JSON.stringify(body)) : undefined,
  };

  let httpStatus: number | undefined;
  let reply: unknown;
  const patience = new AbortController();
  const timer = limit ? setTimeout(() => patience.abort(), limit) : undefined;
  try {
    const response = await fetch(addressOf(call), { ...init, signal: patience.signal });
    httpStatus = response.status;
    reply = await response.json();
  } catch {
    // No reply, or one that is no JSON: the envelope is built below.
  }
  clearTimeout(timer);
  const ok = httpStatus !== undefined && httpStatus >= 200 && httpStatus < 300;
  const own = isEnvelope(reply);
  if (own && ok) return { envelope: reply as ApiEnvelope<Data>, own, httpStatus };

  const envelope = isRecord(reply) && !ok ? (reply as unknown as ApiEnvelope) : await failure(httpStatus);
  if (reply === null && !ok) onError({ headers });
  else onError({ result: envelope, withToast: errorToast, headers });
  return { envelope: { ...envelope, status: "error", data: undefined }, own, httpStatus };
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === "object" && value !== null;
const isEnvelope = (value: unknown) => isRecord(value) && (value.status === "success" || value.status === "error");

async function failure(httpStatus?: number): Promise<ApiEnvelope> {
  const error_message = (await isReachable())
    ? `Sistem sedang dalam gangguan. \nKode Error : ${httpStatus ?? "Connection Timeout"}`
    : "Tidak ada koneksi internet, silahkan periksa koneksi anda.";
  return { status: "error", status_code: httpStatus, error_message };
}

/** Resolves to the data of a successful reply, else to nothing; the user has been told then. */
export async function Request<Data>(
  call: Omit<Call<Data>, "name"> & { errorToast?: boolean },
): Promise<Data | undefined> {
  const { envelope, own, httpStatus } = await exchange(call, call.errorToast);
  if (envelope.status === "success") return envelope.data;
  if (own && httpStatus && httpStatus < 300) onError({ result: envelope, withToast: call.errorToast });
  return undefined;
}

interface Failure {
  result?: ApiEnvelope;
  withToast?: boolean;
  /** The headers that the call was sent with. */
  headers?: RequestHeaders;
}

const shout = (text: string) => showToast(text, { colorVariant: "danger", position: "center" });

/** Tells the user of a failed reply, and ends a session that the service no longer knows. */
export function onError({ result, withToast = true, headers = getHeaders() }: Failure): void {
  const { status_code, error_message } = result ?? {};
  const expired = status_code === 401 || status_code === 406 || /session/i.test(String(error_message));
  if (!result) shout("Sistem tidak merespon");
  else if (headers["X-User-ID"] && expired) endSession();
  else if (withToast && error_message) setTimeout(() => shout(error_message), 500);
}

function endSession(): void {
  store.dispatch(clearUser());
  shout("Sesi akun anda telah berakhir, silahkan login kembali");
  console.warn("User force logouted");
  replace("main");
}

import { isReachable } from "../device/network";
import { baseAddress, type EndpointKey, join } from "./endpoints";
import { fetchJson } from "./fetchJson";
import type { RequestHeaders } from "./headers";
import { showFailure, showFailureSoon } from "./messages";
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
  /** A success that brings no data leaves it open whether the change was made. */
  needsData?: boolean;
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
  /** Whether the failure has been dealt with here; a refusal that came as a regular reply is the caller's. */
  told: boolean;
  /** Missing when no reply arrived. */
  httpStatus?: number;
}

/** What a screen says when a request got no answer. */
export const NO_CONNECTION = "Tidak ada koneksi. Harap periksa jaringan internet Anda.";

/** Writes a path with its values encoded: path`students/${id}/bills`. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): string =>
  String.raw({ raw: texts }, ...values.map(encodeURIComponent));

export const getHeaders = (): RequestHeaders => store.getState().main.headers;

/** The id of the signed-in user; empty for a visitor. */
export const userNow = (): string => getHeaders()["X-User-ID"] ?? "";

/** The full address of a call, its parameters encoded and absent ones left out. */
export function addressOf({ endpoint, url, params = {} }: Omit<Call, "name">): string {
  const address = endpoint ? join(baseAddress(endpoint, store.getState().api.mode), url) : url;
  const query = Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join("&");
  return query ? `${address}${address.includes("?") ? "&" : "?"}${query}` : address;
}

/** Neither phones nor pages without https make UUIDs. The key guards no secret: it only has to be a new one. */
const newKey = () => [Date.now(), Math.random(), Math.random()].map((part) => part.toString(36).slice(-9)).join("-");

/** Sends a call once and never fails: whatever goes wrong becomes an envelope of status "error", and the user is told. */
export async function exchange<Data>(call: Omit<Call<Data>, "name">, errorToast = true): Promise<Answer<Data>> {
  const { method = "get", addOnHeaders } = call;
  const headers: RequestHeaders = { ...getHeaders(), ...addOnHeaders };
  const body = method === "post" || method === "patch" ? call.body : undefined;
  // The network may repeat a request by itself when the line breaks: by the key the service knows it again.
  if (method !== "get") headers["Idempotency-Key"] = newKey();
  const isForm = body instanceof FormData;
  // The platform itself names a form's type, together with the boundary between its parts.
  if (isForm) delete headers["Content-Type"];
  const init = { method: method.toUpperCase(), headers, body: isForm ? body : JSON.stringify(body) };
  const { httpStatus, reply } = await fetchJson(addressOf(call), init);

  const fields = (isRecord(reply) ? reply : {}) as Partial<ApiEnvelope<Data>>;
  const error_message = typeof fields.error_message === "string" ? fields.error_message : undefined;
  if (httpStatus && httpStatus >= 200 && httpStatus < 300 && reply !== undefined) {
    const empty = call.needsData && fields.status === "success" && (fields.data ?? null) === null;
    const own = !empty && (fields.status === "success" || fields.status === "error");
    const envelope: ApiEnvelope<Data> = {
      status: "error",
      ...fields,
      error_message,
      ...(empty && { status: "error" }),
    };
    return { envelope, own, told: envelope.status === "error" && endsSession(envelope, headers), httpStatus };
  }

  const own = fields.status === "error";
  const failure: ApiEnvelope<Data> = {
    ...(own ? fields : { status_code: httpStatus }),
    status: "error",
    data: undefined,
    error_message: error_message || (await disruption(httpStatus)),
  };
  onError({ result: reply === null ? undefined : failure, withToast: errorToast, headers });
  return { envelope: failure, own, told: true, httpStatus };
}

const isRecord = (value: unknown) => typeof value === "object" && value !== null;

const disruption = async (httpStatus?: number): Promise<string> =>
  (await isReachable())
    ? `Sistem sedang dalam gangguan. \nKode Error : ${httpStatus ?? "Connection Timeout"}`
    : "Tidak ada koneksi internet, silahkan periksa koneksi anda.";

/** Resolves to the data of a successful reply, else to nothing; the user has been told then. */
export async function Request<Data>(
  call: Omit<Call<Data>, "name"> & { errorToast?: boolean },
): Promise<Data | undefined> {
  const headers = getHeaders();
  const { envelope, told } = await exchange(call, call.errorToast);
  if (envelope.status === "success") return envelope.data;
  if (!told) onError({ result: envelope, withToast: call.errorToast, headers });
  return undefined;
}

interface Failure {
  result?: ApiEnvelope;
  withToast?: boolean;
  /** The headers that the call was sent with. */
  headers?: RequestHeaders;
}

const sessionOf = (headers: RequestHeaders) => `${headers["X-User-ID"]} ${headers["X-Device-Session"]}`;

/** Whether a refusal says that the service no longer knows the session, which then has ended here, too. */
function endsSession({ status_code, error_message = "" }: ApiEnvelope, headers: RequestHeaders): boolean {
  const expired = [401, 406].includes(Number(status_code)) || /session/i.test(error_message);
  if (!headers["X-User-ID"] || !expired) return false;
  // A late reply says nothing about whoever has signed in since.
  if (sessionOf(headers) === sessionOf(getHeaders())) endSession();
  return true;
}

/** Tells the user of a failed reply, unless it ends the session: they hear of that instead. Nobody else hears of it. */
export function onError({ result, withToast = true, headers = getHeaders() }: Failure): void {
  if ((headers["X-User-ID"] ?? "") !== userNow()) return;
  if (!result) showFailure("Sistem tidak merespon");
  else if (!endsSession(result, headers) && withToast && result.error_message) showFailureSoon(result.error_message);
}

function endSession(): void {
  store.dispatch(clearUser());
  showFailure("Sesi akun anda telah berakhir, silahkan login kembali");
  console.warn("User force logouted");
  replace("main");
}

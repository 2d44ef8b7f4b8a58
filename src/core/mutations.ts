import { useCallback, useEffect, useRef, useState } from "react";
import { showToast } from "./messages";
import { type ApiEnvelope, type Call, exchange, type Method } from "./request";

export interface MutationOptions<Data, Variables> {
  /** Whether the service's message for a failed request is shown as a toast. */
  showError?: boolean;
  onSuccess?: (data: Data, variables: Variables) => void;
  /** A screen that takes refusals itself; without it the service's message is shown. */
  onError?: (message: string, variables: Variables) => void;
  onSettled?: () => void;
}

/** What one call changes of the described request; further fields are the screen's own, for its callbacks. */
export interface Variables {
  addOnUrl?: string;
  body?: object;
  method?: Method;
}

const offline = "Tidak ada koneksi. Harap periksa jaringan internet Anda.";

const refused = (message?: string) =>
  message && setTimeout(() => showToast(message, { colorVariant: "danger", position: "center" }), 500);

interface State<Data> {
  isLoading: boolean;
  data?: Data;
  error_message?: string;
}

/** Runs requests for one screen: the callbacks hang on the request itself, so they run also when the screen has gone. */
function useSender<Data>() {
  const [state, setState] = useState<State<Data>>({ isLoading: false });
  const shown = useRef(true);
  useEffect(() => {
    shown.current = true;
    return () => {
      shown.current = false;
    };
  }, []);
  const send = useCallback(async (call: Omit<Call<Data>, "name">, errorToast: boolean) => {
    if (shown.current) setState({ isLoading: true });
    const answer = await exchange(call, errorToast);
    const { data, error_message } = answer.envelope;
    if (shown.current) setState({ isLoading: false, data, error_message: answer.own ? error_message : offline });
    return answer;
  }, []);
  return [send, state] as const;
}

/** Sends a change. Requests for money and credentials go through `sendOnce` instead. */
export function useMutation<Data, V extends Variables = Variables>(options: Call<Data> & MutationOptions<Data, V>) {
  const [send, state] = useSender<Data>();
  const latest = useRef(options);
  latest.current = options;
  const mutate = useCallback(
    async (given?: V) => {
      const { showError = true, onSuccess, onError, onSettled, ...call } = latest.current;
      const variables = { method: call.method, ...given } as V;
      const { addOnUrl = "", body = call.body, method } = variables;
      const { envelope, own, httpStatus } = await send({ ...call, url: call.url + addOnUrl, body, method }, showError);
      if (envelope.status === "success") onSuccess?.(envelope.data as Data, variables);
      else if (onError) onError(envelope.error_message ?? "", variables);
      // The request layer has spoken of every other failure.
      else if (own && httpStatus === 200) refused(envelope.error_message);
      onSettled?.();
    },
    [send],
  );
  return [mutate, state] as const;
}

type Done<Data, Given> = (reply: ApiEnvelope<Data>, given?: Given) => void;

/**
 * The older kind of mutation: the callbacks take the service's whole envelope, also a refusal. The four differ in the
 * method, in where the given value goes, and in which callbacks they know.
 */
function usePositional<Data, Given extends string | { params?: string }>(
  method: Method,
  call: Call<Data>,
  {
    onSuccess,
    onSettled,
    onError,
  }: { onSuccess?: Done<Data, Given>; onSettled?: () => void; onError?: (m: string) => void },
) {
  const [send, state] = useSender<Data>();
  const mutate = async (given?: Given) => {
    const suffix = typeof given === "string" ? given : (given?.params ?? "");
    const body = typeof given === "object" ? given : undefined;
    const { envelope, own } = await send({ ...call, method, url: call.url + suffix, body }, false);
    if (own) onSuccess?.(envelope, given);
    if (envelope.status !== "success") {
      const message = envelope.error_message || "Tidak diketahui.";
      if (onError) onError(own ? message : offline);
      else refused(own ? message : undefined);
    }
    onSettled?.();
  };
  return [mutate, state] as const;
}

export const useMutationPost = <Data, Given extends { params?: string }>(
  call: Call<Data>,
  onSuccess?: Done<Data, Given>,
  onSettled?: () => void,
  onError?: (message: string) => void,
) => usePositional("post", call, { onSuccess, onSettled, onError });

export const useMutationPatch = <Data>(call: Call<Data>, onSettled?: () => void) =>
  usePositional<Data, { params?: string }>("patch", call, { onSettled });

export const useMutationGet = <Data>(call: Call<Data>, onSettled?: () => void) =>
  usePositional<Data, string>("get", call, { onSettled });

export const useMutationDelete = <Data>(call: Call<Data>, onSuccess?: Done<Data, string>, onSettled?: () => void) =>
  usePositional<Data, string>("delete", call, { onSuccess, onSettled });

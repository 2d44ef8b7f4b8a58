import { showFailureSoon } from "./messages";
import { textOf, useSender } from "./mutations";
import { type ApiEnvelope, type Call, exchange, type Method, NO_CONNECTION } from "./request";

type Done<Data, Given> = (reply: ApiEnvelope<Data>, given?: Given) => void;

/**
 * An older kind of `useMutation`, which the core still offers, though no screen uses it: `onSuccess` gets the service's
 * whole reply, also a refusal. The four hooks below differ in the method, in the callbacks that they take, and in
 * whether the value given to `mutate` goes into the body or only into the address.
 */
function usePositional<Data, Given extends string | { params?: string }>(
  method: Method,
  call: Call<Data>,
  {
    onSuccess,
    onSettled,
    onError = showFailureSoon,
  }: { onSuccess?: Done<Data, Given>; onSettled?: () => void; onError?: (m: string) => void },
) {
  const [send, state] = useSender<Data>();
  const mutate = async (given?: Given) => {
    const suffix = typeof given === "string" ? given : (given?.params ?? "");
    const body = typeof given === "object" ? given : undefined;
    const outcome = await send(() => exchange({ ...call, method, url: call.url + suffix, body }));
    const { end, data, message } = outcome;
    if (end === "done") onSuccess?.({ status: "success", data }, given);
    if (end === "refused") onSuccess?.({ status: "error", error_message: message }, given);
    if (end === "refused" || end === "unknown") onError(end === "unknown" ? NO_CONNECTION : textOf(outcome));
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

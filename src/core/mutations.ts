import { useCallback, useRef, useState } from "react";
import { showFailureSoon, toasts } from "./messages";
import { useNamed } from "./page";
import { type Call, exchange, isRegular, type Method, NO_CONNECTION, type Outcome } from "./request";

export interface MutationOptions<Data, Variables> {
  /** Whether the service's message for a failed request is shown as a toast. */
  showError?: boolean;
  onSuccess?: (data: Data, variables: Variables) => void;
  /** A screen that takes refusals itself; without it the service's message is shown. */
  onError?: (message: string, variables: Variables) => void;
  /** No reply, or none of the service's own: the change may have been made all the same. Else `onError` hears of it. */
  onUnknown?: (message: string, variables: Variables) => void;
  onSettled?: () => void;
}

/** What one call changes of the described request; further fields are the screen's own, for its callbacks. */
export interface Variables {
  addOnUrl?: string;
  body?: object;
  method?: Method;
}

interface State<Data> {
  isLoading: boolean;
  data?: Data;
  error_message?: string;
}

/** Runs requests for one screen and keeps the state of the latest. The answer comes also when the screen has gone. */
export function useSender<Data>() {
  const [state, setState] = useState<State<Data>>({ isLoading: false });
  const latest = useRef(0);
  const send = useCallback(async (attempt: () => Promise<Outcome<Data>>) => {
    const turn = ++latest.current;
    setState({ isLoading: true });
    const outcome = await attempt();
    const { end, data, message } = outcome;
    if (turn === latest.current)
      setState({ isLoading: false, data, error_message: end === "unknown" ? NO_CONNECTION : message });
    return outcome;
  }, []);
  return [send, state] as const;
}

/** A refusal that nobody hears of would pass for success. */
export const textOf = ({ message }: Outcome) => message || "Tidak diketahui.";

type Attempt<Data, V> = (call: Call<Data>, variables: V) => Promise<Outcome<Data>>;

/** Sends a change. Requests for money and credentials go through `sendOnce` instead, new entries through `useCreate`. */
export function useMutation<Data, V extends Variables = Variables>(
  options: Call<Data> & MutationOptions<Data, V>,
  attempt: Attempt<Data, V> = (call) => exchange(call),
) {
  const [send, state] = useSender<Data>();
  const named = useNamed();
  const latest = useRef({ options, attempt, named });
  latest.current = { options, attempt, named };
  const running = useRef(new Set<unknown>());
  const failed = useRef<unknown>(undefined);
  const mutate = useCallback(
    async (given?: V) => {
      const { options, attempt } = latest.current;
      const { showError = true, ...call } = options;
      const variables = { method: call.method, ...given } as V;
      const { addOnUrl = "", body = call.body, method } = variables;
      // The same change once more, while it is on its way, is a double tap.
      const change = body instanceof FormData ? body : JSON.stringify([method, addOnUrl, body]);
      if (running.current.has(change)) return;
      running.current.add(change);
      // What was refused before is no answer to another try, but still news to whoever goes on with something else.
      if (failed.current === change) toasts.hide();
      const outcome = await send(() => attempt({ ...call, url: call.url + addOnUrl, body, method }, variables));
      running.current.delete(change);
      failed.current = outcome.end === "done" ? undefined : change;

      const { onSuccess, onError, onUnknown = onError, onSettled } = latest.current.options;
      const { end, data } = outcome;
      const message = latest.current.named(textOf(outcome));
      const tell = end === "refused" ? onError : onUnknown;
      if (end === "done") onSuccess?.(data as Data, variables);
      else if (end !== "left") {
        if (isRegular(outcome) ? !tell : showError) showFailureSoon(message);
        tell?.(message, variables);
      }
      onSettled?.();
    },
    [send],
  );
  return [mutate, state] as const;
}

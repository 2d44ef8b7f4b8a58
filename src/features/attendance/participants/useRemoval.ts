import { askDelete } from "../../../core/askDelete";
import type { MutationOptions, Variables } from "../../../core/mutations";
import { type Call, path } from "../../../core/request";
import { useRemove } from "../../../core/useRemove";

/** Asks before a pupil is taken off a list; whoever stays has their row back. */
export function useRemoval(call: Call, options: MutationOptions<unknown, Variables>) {
  const [remove] = useRemove({ ...call, ...options });
  return ({ id, name }: { id: number | string; name?: string }) =>
    (close?: () => void) =>
      askDelete({
        what: `Peserta ${name ?? ""}`,
        onYes: () => {
          remove({ addOnUrl: path`?id=${id}` });
          close?.();
        },
        onNo: close,
      });
}

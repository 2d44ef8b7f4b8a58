import { askDelete } from "../../../core/askDelete";
import type { MutationOptions, Variables } from "../../../core/mutations";
import { type Call, path } from "../../../core/request";
import { useRemove } from "../../../core/useRemove";

/**
 * Asks before a pupil is removed from a list. After the answer, a row that was swept away comes back: if the pupil was
 * removed, the reloaded list leaves them out.
 */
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

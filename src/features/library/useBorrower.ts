import { toasts } from "../../core/messages";
import { useMutation, type Variables } from "../../core/mutations";
import { returnTo } from "../../core/navigation";
import { type Call, exchange } from "../../core/request";
import { useLeave } from "../../core/useLeave";
import { useUser } from "../../core/user";
import { useThere } from "../../core/useThere";
import { type FoundStudent, studentsByCard, studentsByNumber } from "../students";

interface Search extends Variables {
  call: Call<FoundStudent[] | null>;
  onNotFound?: () => void;
}

interface Callbacks {
  onFound?: (student: FoundStudent) => void;
  /** Called with the message if the search fails. If missing, a toast shows the message. */
  onFailure?: (message: string) => void;
}

/** Looks up the pupil who borrows, and goes back with them to the form for the loan. */
export function useBorrower({ onFound, onFailure }: Callbacks = {}) {
  const { user } = useUser();
  const there = useThere();
  const leave = useLeave();
  const [search, { isLoading }] = useMutation<FoundStudent[] | null, Search>(
    {
      name: "borrower",
      url: "",
      showError: !onFailure,
      onSuccess: (found, { onNotFound }) => {
        // If the librarian has left the screen meanwhile, they may be lending a book to another pupil.
        if (!there.current) return;
        const student = found?.[0];
        if (!student) return onNotFound?.();
        leave(() => {
          // The message that no pupil has the number typed before may still be on the screen.
          toasts.hide();
          onFound?.(student);
          returnTo("event_form", { student });
        });
      },
      onError: onFailure && ((message) => there.current && onFailure(message)),
    },
    (_, { call }) => exchange(call),
  );
  const reader = { by_uid: user?.id ?? 0, by_uname: user?.name ?? "" };
  return {
    byNumber: (nis: string, onNotFound?: () => void) => search({ call: studentsByNumber(nis), onNotFound }),
    byCard: (card: string, more?: object) => search({ call: studentsByCard(card, { ...reader, ...more }) }),
    isLoading,
  };
}

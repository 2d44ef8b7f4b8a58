import { accounts } from "./data/accounts";
import { links, students } from "./data/students";

interface StoredFile {
  type: string;
  bytes: ArrayBuffer;
}

/** Everything that requests can change, as it is when the services start. */
const start = () => ({
  accounts: accounts(),
  students: students(),
  links: links(),
  /** Whose phone a session belongs to. */
  sessions: new Map<string, number>(),
  /** Ids of read notices, "<user id>/<notice id>". */
  read: new Set<string>(),
  /** Who has taken part in which school activity, "<user id>/<activity id>". */
  checkins: new Map<string, object>(),
  files: new Map<string, StoredFile>(),
});

export let db = start();

export const resetState = () => {
  db = start();
};

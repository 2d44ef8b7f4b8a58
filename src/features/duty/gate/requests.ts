import type { PageData } from "../../../core/records";
import type { Call } from "../../../core/request";
import { staffRecord } from "../../staff";
import type { GuestVisit, PatrolReport } from "./records";

interface Books {
  visits: GuestVisit;
  patrols: PatrolReport;
}
export type BookName = keyof Books;
export type Entry = Partial<GuestVisit & PatrolReport>;

const books = {
  visits: { endpoint: "endpointReports", name: "guestbooks", url: "office/guestbook" },
  patrols: { endpoint: "endpointReports", name: "security-patrols", url: "office/security/report" },
} as const;

/** The entries of all officers. */
export const entriesOf = <Name extends BookName>(book: Name): Call<PageData<Books[Name]>> => books[book];

/** Adds, changes or deletes an entry, depending on the method. */
export const writeEntry = (book: BookName, method: "post" | "patch" | "delete"): Call<Entry> => ({
  ...books[book],
  method,
});

export interface SecurityOfficer {
  schools?: { school_id: number; school_name: string }[] | null;
  dormitories?: { dormitory_id: number; dormitory_name: string }[] | null;
}

/** The schools and dormitories that the user guards. */
export const officer = (): Call<SecurityOfficer | null> => ({
  ...staffRecord("security"),
  data: undefined,
  optional: true,
});

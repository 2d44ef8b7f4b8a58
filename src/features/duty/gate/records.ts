/** Where something happened: at a school, at a dormitory or, with neither, elsewhere. */
export interface PlaceFields {
  school_id?: number | string | null;
  school_name?: string | null;
  dormitory_id?: number | string | null;
  dormitory_name?: string | null;
}

interface Kept extends PlaceFields {
  /** Missing until it is kept. */
  id?: number | string;
  created_by_name?: string;
  created_on?: string;
}

/** Somebody's visit, as the guest book has it. */
export interface GuestVisit extends Kept {
  name: string;
  phone: string;
  organization: string;
  person_to_visit: string;
  purpose: string;
  /** The officer's note. */
  message: string;
  /** "YYYY-MM-DD HH:mm:ss", in local time. */
  visit: string;
}

/** An officer's round. */
export interface PatrolReport extends Kept {
  /** A moment in UTC; the other three are its local day. */
  reporting_date: string;
  reporting_day: string;
  reporting_month: string;
  reporting_year: string;
  notes: string;
  /** Addresses of photos, the newest first. */
  files: string[];
  /** In words, for a place that is neither. */
  other_place?: string;
}

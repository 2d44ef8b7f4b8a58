/** Where something happened: at a school, at a dormitory or, if both are missing, elsewhere. */
export interface PlaceFields {
  school_id?: number | string | null;
  school_name?: string | null;
  dormitory_id?: number | string | null;
  dormitory_name?: string | null;
}

interface SavedEntry extends PlaceFields {
  /** Missing until the service has saved the entry. */
  id?: number | string;
  created_by_name?: string;
  created_on?: string;
}

/** A visitor's entry in the guest book. */
export interface GuestVisit extends SavedEntry {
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

/** A security officer's report of a round. */
export interface PatrolReport extends SavedEntry {
  /** In UTC. The next three fields hold its day in local time. */
  reporting_date: string;
  reporting_day: string;
  reporting_month: string;
  reporting_year: string;
  notes: string;
  /** Addresses of photos, the newest first. */
  files: string[];
  /** Describes a place that is neither a school nor a dormitory. */
  other_place?: string;
}

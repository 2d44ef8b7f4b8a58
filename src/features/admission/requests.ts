import type { PageData } from "../../core/records";
import type { Call } from "../../core/request";
import type { ChannelList, PinCall } from "../wallet";
import type {
  AdmissionBill,
  AdmissionExam,
  ExamResult,
  FormFee,
  Registrant,
  RegistrationCalendarEntry,
  StoredDocument,
  StoredSchool,
  VirtualAccount,
} from "./records";

const ppdb = { endpoint: "endpointPPDB" } as const;
const changes = { ...ppdb, method: "post" } as const;

export const registrationCalendar = (): Call<RegistrationCalendarEntry[]> => ({
  ...ppdb,
  name: "ppdb_registration_calendar",
  url: "calendar/registration",
});

/** The periods of re-registration, in which accepted candidates pay their bills. */
export const herCalendar = (): Call<{ id: number }[]> => ({ ...ppdb, name: "ppdb_her_calendar", url: "calendar/her" });

export const registrantList = (search: string): Call<PageData<Registrant>> => ({
  ...ppdb,
  name: "ppdb_student_list",
  url: "student/user/list",
  params: { search },
});

/** Finds a candidate by their number. The service also adds them to the user's list. */
export const findRegistrant = (nup: string): Call<Registrant> => ({
  ...ppdb,
  name: "ppdb_check",
  url: "student",
  params: { nup },
  needsData: true,
});

export const registrantDetail = (nup: string): Call<Registrant> => ({
  ...ppdb,
  name: "ppdb_student_detail",
  url: "student",
  params: { nup, details: true },
  needsData: "nup",
});

export const cancelRegistration = (nup: string): Call => ({
  ...changes,
  name: "ppdb_cancel",
  url: `registration/delete?nup=${encodeURIComponent(nup)}`,
});

export const formFee = (nup: string, school_id = 0): Call<FormFee[]> => ({
  ...ppdb,
  name: "ppdb_form_fee",
  url: "registration/fee",
  params: { school_id, nup },
});

export const payFormFee = (school_id = 0): Call<VirtualAccount> => ({
  ...changes,
  name: "ppdb_pay_form",
  url: `registration/fee?school_id=${school_id}`,
  needsData: "bank_va",
});

export const previousSchools = (nup: string): Call<StoredSchool[]> => ({
  ...ppdb,
  name: "ppdb_schools",
  url: "registration/schools",
  params: { nup },
});

export const documents = (nup: string): Call<StoredDocument[]> => ({
  ...ppdb,
  name: "ppdb_documents",
  url: "registration/files",
  params: { nup },
});

export const examList = (school_id = 0): Call<AdmissionExam[]> => ({
  ...ppdb,
  name: "exams",
  url: "admin/school/exam/list",
  params: { date_start: "", date_end: "", via: "", status: "", school_id },
});

export const examResults = (nup: string, school_id = 0): Call<ExamResult[]> => ({
  ...ppdb,
  name: "exams_result",
  url: "admin/school/exam/results",
  params: { search: nup, school_id },
});

export type Section = "siswa" | "wali" | "dokumen" | "sekolah" | "lainnya";

/**
 * Saves a section of the registration for the first time or, with `again`, replaces it. A new candidate has no number
 * yet.
 */
export const saveSection = <Data = unknown>(section: Section, nup?: string, again = false): Call<Data> => ({
  ...changes,
  name: `ppdb_save_${section}`,
  url: `registration${again ? "/update" : ""}?ppdb=${section}${nup ? `&nup=${encodeURIComponent(nup)}` : ""}`,
});

export const programs = (): Call<{ id: number; program: string }[]> => ({
  ...ppdb,
  name: "ppdb_programs",
  url: "registration/reference/program",
});

export const majors = (school_id: string): Call<{ id: number; name: string }[]> => ({
  ...ppdb,
  name: "ppdb_majors",
  url: "registration/reference/major",
  params: { school_id },
});

export const occupations = (): Call<{ id: number; occupation: string }[]> => ({
  ...ppdb,
  name: "ppdb_occupations",
  url: "registration/reference/occupation",
});

export const openDormitories = (): Call<{ id: number; name: string }[]> => ({
  name: "domitories",
  endpoint: "endpointAcademics",
  url: "dormitory",
  params: { ppdb: 1 },
});

const placeOf = ({ school_id, madrasa_id, major_id }: Registrant) => ({
  school_id: school_id ?? "",
  madrasa_id: madrasa_id ?? "",
  major_id: major_id ?? "",
});

export const billList = (registrant: Registrant): Call<AdmissionBill[]> => ({
  ...ppdb,
  name: "ppdb_payment_bills",
  url: "payment/bills",
  params: { ...placeOf(registrant), dorm_id: registrant.madrasa_id || registrant.preferred_dorm?.[0]?.dorm_id || "" },
});

export const billAdjustments = (registrant: Registrant): Call<{ bill_id: number | string; adjustment: number }[]> => ({
  ...ppdb,
  name: "ppdb_payment_bills_adj",
  url: "payment/bills/adjustments",
  params: placeOf(registrant),
});

export const paymentChannels = (): Call<ChannelList | null> => ({
  ...ppdb,
  name: "ppdb_payment_channels",
  optional: true,
  url: "payment/channels",
});

export const orderAccount = (body: object): Call<VirtualAccount> => ({
  ...changes,
  name: "ppdb_order_va",
  url: "payment/va/v2",
  body,
  needsData: "bank_va",
});

export const payFromSavings = (nup: string, bill_ids: (number | string)[], pin: string): PinCall => ({
  ...changes,
  name: "ppdb_pay_savings",
  url: "payment/eva",
  body: { nup, pin, bill_ids },
  pays: bill_ids.map((bill) => ({ nup, bill })),
});

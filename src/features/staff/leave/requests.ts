import type { PageData } from "../../../core/records";
import { type Call, path } from "../../../core/request";
import type { Named } from "../../students";
import type { Excuse, LeaveStatus, StaffLeave } from "./records";

const attendance = { endpoint: "endpointAttendance" } as const;

export interface LeaveFilter {
  school_id?: number;
  dormitory_id?: number;
  building_id?: number;
  excuse?: Excuse;
  status?: LeaveStatus;
}

/** The user's requests for leave in a role. */
export const leaveList = (user_id = 0, role = "", filter: LeaveFilter = {}): Call<PageData<StaffLeave>> => ({
  ...attendance,
  name: "leaves",
  url: "employee/leaves",
  params: {
    user_id,
    school_id: filter.school_id ?? "",
    dormitory_id: filter.dormitory_id ?? "",
    building_id: filter.building_id ?? "",
    excuse: filter.excuse ?? "",
    status: filter.status ?? "",
    role,
  },
});

export const newLeave = (): Call<StaffLeave> => ({
  ...attendance,
  name: "leave",
  url: "employee/leave",
  method: "post",
});

export const changeLeave = (id = 0): Call<StaffLeave> => ({
  ...newLeave(),
  url: path`employee/leave/update?id=${id}`,
});

/** The service deletes by a GET request. */
export const removeLeave = (id = 0): Call => ({
  ...attendance,
  name: "leave",
  url: path`employee/leave/delete?id=${id}`,
});

export const libraryList = (): Call<{ items: Named[] }> => ({
  name: "libraries",
  endpoint: "endpointLibrary",
  url: "libraryBuilding",
});

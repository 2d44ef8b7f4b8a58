export { CheckinRow } from "./CheckinRow";
export { ReportCard } from "./profile/ReportCard";
export { RoleAttendanceCard } from "./profile/RoleAttendanceCard";
export { RoleAttendanceHistory } from "./profile/RoleAttendanceHistory";
export { RoleFeatureMenu } from "./profile/RoleFeatureMenu";
export { RoleProfileHeader } from "./profile/RoleProfileHeader";

export { PresensiServices } from "./presensi";

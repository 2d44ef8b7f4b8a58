export { AlumniCard, type AlumniRecord } from "./AlumniCard";

export { staffRoutes } from "./routes";

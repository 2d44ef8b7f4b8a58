export { Login } from "./Login";
export { accountRoutes } from "./routes";

export { onboardingRoutes } from "./routes";

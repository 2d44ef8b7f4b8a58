export { Login } from "./Login";
export { default as SelectPesantren } from "./SelectPesantren";

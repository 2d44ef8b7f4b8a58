/** `npm start`: the stand-in services and the application's development server, until one of them ends or Ctrl+C. */
import { type ChildProcess, spawn } from "node:child_process";
import { createRequire } from "node:module";
import { signInHelp } from "../backend/data/accounts";
import { freePort } from "./ports";

const { resolve } = createRequire(__filename);
const children: ChildProcess[] = [];
let ending = false;

function end(code = 0) {
  if (ending) return;
  ending = true;
  process.exitCode = code;
  for (const child of children) child.kill("SIGTERM");
}

function run(tool: string, args: string[], stdin: "inherit" | "ignore", env: NodeJS.ProcessEnv) {
  const child = spawn(process.execPath, [resolve(tool), ...args], {
    stdio: [stdin, "inherit", "inherit"],
    env,
    // Otherwise Ctrl+C would reach the stand-ins twice, from the terminal and from `end`, and tsx would report a fault.
    detached: stdin === "ignore" && process.platform !== "win32",
  });
  child.on("exit", (code) => end(code ?? 0));
  children.push(child);
}

async function answers(address: string): Promise<boolean> {
  return fetch(address).then(
    ({ ok }) => ok,
    () => false,
  );
}

async function start() {
  const services = await freePort(Number(process.env.EXPO_PUBLIC_STAND_IN_PORT || 4010));
  const web = await freePort(8081);
  // If CI is set, the development server doesn't reload when the code changes.
  const { CI: _, ...kept } = process.env;
  const env = {
    ...kept,
    EXPO_PUBLIC_STAND_IN_PORT: String(services),
    // Keeps Expo from downloading a debugger, which would go on running after the end. The browser has one.
    EXPO_UNSTABLE_HEADLESS: "1",
    EXPO_NO_WEB_SETUP: "0", // otherwise Expo warns that it doesn't set up what is there already
  } as NodeJS.ProcessEnv;
  process.on("SIGINT", () => end());
  process.on("SIGTERM", () => end());
  process.on("SIGHUP", () => end()); // when the terminal is closed
  // npm may end without sending a signal.
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && end(), 500).unref();
  run("tsx/cli", ["watch", "--clear-screen=false", "backend/main.ts", "--quiet"], "ignore", env);
  run("expo/bin/cli", ["start", "--web", "--port", String(web)], "inherit", env);

  const address = `http://localhost:${web}`;
  while (!ending && !(await answers(address))) await new Promise((done) => setTimeout(done, 500));
  if (!ending) console.log(`\n  Lumora: ${address}\n\n${signInHelp()}\n\n  Ctrl+C ends it.\n`);
}

start().catch((error) => {
  console.error(error.message);
  end(1);
});

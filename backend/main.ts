/** Starts the stand-in services on the developer's machine. */
import { backend } from "./app";
import { signInHelp } from "./data/accounts";
import { listen } from "./serve";

const port = Number(process.env.EXPO_PUBLIC_STAND_IN_PORT || 4010);
listen(backend.fetch, port).then(
  () => {
    console.log(`Layanan contoh: http://localhost:${port}`);
    if (!process.argv.includes("--quiet")) console.log(signInHelp());
  },
  (error) => {
    console.error(`The stand-in services can't start: ${error.message}`);
    process.exit(1);
  },
);

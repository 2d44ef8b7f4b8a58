// Runs `npm start` in a single process, so that every signal to npm reaches it. tsx, which reads TypeScript, may have
// been installed only by the first line.
await import("./ready.mjs");
await import("tsx");
await import("./start.ts");

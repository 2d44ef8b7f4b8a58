// `npm start`, as one process that every signal to npm reaches. TypeScript is read by a package that may only now be there.
await import("./ready.mjs");
await import("tsx");
await import("./start.ts");

// A release names with a screen's script those that it needs, as in "/static/Login-5f5.js#shared-kit-38a.js"
// (scripts/bundle/sharedFiles.js). All are fetched side by side and run in turn: what a script needs is there before it,
// also when one couldn't be fetched and is tried again.
import "expo"; // sets up what is wrapped here

type Load = (address: string) => Promise<void>;
const runtime = globalThis as unknown as { __loadBundleAsync: Load };
const load = runtime.__loadBundleAsync;

const asked = new Set<string>();
function prefetch(href: string) {
  if (asked.has(href)) return;
  asked.add(href);
  document.head.append(Object.assign(document.createElement("link"), { rel: "preload", as: "script", href }));
}

runtime.__loadBundleAsync = async (address) => {
  const [own = "", ...shared] = address.split("#");
  const scripts = [...shared.map((name) => own.replace(/[^/]*$/, name)), own];
  if (shared.length) scripts.forEach(prefetch);
  // To the first request for it, the browser gives the prefetched script, even one that failed.
  for (const script of scripts) await load(script).catch(() => load(script));
};

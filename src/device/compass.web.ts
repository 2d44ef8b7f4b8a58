interface Turned extends DeviceOrientationEvent {
  /** Only iPhones have it: clockwise from north. */
  webkitCompassHeading?: number;
}

/** iPhones don't tell before somebody has agreed, and only a tap can ask them. */
const ask = () =>
  (window.DeviceOrientationEvent as unknown as { requestPermission?: () => Promise<unknown> } | undefined)
    ?.requestPermission?.()
    .catch(() => {});

const events = ["deviceorientationabsolute", "deviceorientation"];

/** Tells, again and again, where the top of the phone points: degrees clockwise from north. Gives what ends it. */
export function followCompass(tell: (degrees: number) => void): () => void {
  let latest: number | undefined;
  const listen = (event: Event) => {
    const { absolute, alpha, webkitCompassHeading } = event as Turned;
    if (webkitCompassHeading !== undefined) latest = webkitCompassHeading;
    else if (absolute && alpha !== null) latest = (360 - alpha) % 360;
  };
  // A browser falls silent as soon as the phone lies still.
  const timer = setInterval(() => latest !== undefined && tell(latest), 20);
  for (const name of events) window.addEventListener(name, listen);
  window.addEventListener("click", ask);
  return () => {
    clearInterval(timer);
    for (const name of events) window.removeEventListener(name, listen);
    window.removeEventListener("click", ask);
  };
}

const months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];
const days = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"];
const pad = (value: number) => String(value).padStart(2, "0");

/**
 * Writes a date as reports need it: "Wed Dec 23 2026 06:30:00 GMT+0700". `String(date)` does the same on phones, but
 * browsers add the name of the time zone.
 */
export function longDate(date: Date): string {
  const offset = -date.getTimezoneOffset();
  const zone = Math.abs(offset);
  const day = `${days[date.getDay()]} ${months[date.getMonth()]} ${pad(date.getDate())} ${date.getFullYear()}`;
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(pad).join(":");
  return `${day} ${time} GMT${offset < 0 ? "-" : "+"}${pad(Math.floor(zone / 60))}${pad(zone % 60)}`;
}

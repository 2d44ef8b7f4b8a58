import { geofence } from "../../src/helpers/geofence";

/** A position so many metres north of the middle of an area. */
const north = (metres: number) => ({ lat: metres / 111_195.2, long: 0 });

test.each([
  [100.4, { inside: true, beyond: 0 }],
  [100.6, { inside: false, beyond: 1 }],
])("nobody is refused for being 0 metres outside: %s m from the middle of an area of 100 m", (metres, expected) => {
  expect(geofence(north(metres), { lat: 0, long: 0, max_radius: "100" })).toEqual(expected);
});

/*
 * Describes the people who hold a role: their looks, the tool beside them and the colour of their
 * card. The tools are ready-made shape lists from `work`, except the shop, which is a function and
 * is called here for its default awning. `satisfies` checks each entry against `Worker` but keeps
 * the exact keys, so a misspelt role such as `staff.techer` fails to compile.
 */
import type { Person } from "../figures";
import { type Tone, tones } from "../palette";
import type { Shape } from "../shapes";
import * as work from "./work";

/**
 * Extends `Person`, so what remains after taking out `thing` and `card` can go straight to
 * `figure`. Two roles may hold the same `thing` array, as `mahasiswa` and `tutor` do with
 * `work.books`; changing that array in place would change both.
 */
export interface Worker extends Person {
  /** What stands beside the person, in a box of 100 by 100. */
  thing: Shape[];
  /** The colour of the role's card. */
  card: Tone;
}

/** One person for each role that somebody can hold at the school. */
export const staff = {
  alumni: { head: "black cap", wear: "jacket", outfit: tones.blue, thing: work.diploma, card: tones.slate },
  catering: { head: "white cap", wear: "apron", outfit: tones.red, thing: work.pot, card: tones.green },
  counsellor: { head: "headscarf", scarf: tones.gold, outfit: tones.slate, thing: work.talk, card: tones.slate },
  driver: { head: "hair", wear: "shirt", outfit: tones.blue, thing: work.bus, card: tones.wood },
  employee: { head: "hair", wear: "shirt", outfit: tones.red, glasses: true, thing: work.desk, card: tones.blue },
  kopontren: { head: "headscarf", wear: "apron", scarf: tones.leaf, thing: work.shop(), card: tones.wood },
  laundry: {
    head: "headscarf",
    wear: "apron",
    scarf: tones.lavender,
    outfit: tones.gold,
    thing: work.washer,
    card: tones.blue,
  },
  lecturer: { head: "hair", wear: "jacket", outfit: tones.slate, glasses: true, thing: work.lectern, card: tones.blue },
  librarian: {
    head: "headscarf",
    scarf: tones.red,
    outfit: tones.blue,
    glasses: true,
    thing: work.shelf,
    card: tones.green,
  },
  mahasiswa: { head: "hair", wear: "shirt", outfit: tones.green, thing: work.books, card: tones.red },
  paramedic: {
    head: "nurse cap",
    wear: "coat",
    scarf: tones.leaf,
    outfit: tones.white,
    thing: work.firstAid,
    card: tones.green,
  },
  picket: { head: "black cap", wear: "shirt", outfit: tones.green, thing: work.clipboard, card: tones.wood },
  security: { head: "security cap", wear: "shirt", outfit: tones.slate, thing: work.gate, card: tones.red },
  teacher: {
    head: "black cap",
    wear: "jacket",
    outfit: tones.wood,
    glasses: true,
    thing: work.blackboard,
    card: tones.green,
  },
  teacher_madrasa: { head: "headscarf", scarf: tones.lavender, thing: work.blackboard, card: tones.blue },
  tutor: { head: "black cap", outfit: tones.blue, trim: tones.gold, thing: work.books, card: tones.wood },
  ustadz: {
    head: "white cap",
    outfit: tones.lavender,
    trim: tones.gold,
    beard: true,
    thing: work.rehal,
    card: tones.green,
  },
} satisfies Record<string, Worker>;

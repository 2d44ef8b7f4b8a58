import { useState } from "react";
import { userNow } from "./request";

/** Runs tasks one after another, in the order of their calls. A task is left out if its user has signed out by then. */
export function newTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>): Promise<Result | undefined> => {
    const asker = userNow();
    const result = last.then(() => (userNow() === asker ? task() : undefined));
    last = result.catch(() => {});
    return result;
  };
}

export const useTurns = () => useState(newTurns)[0];

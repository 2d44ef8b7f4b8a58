import { useState } from "react";
import { userNow } from "./request";

/** Runs tasks one after another, so that the last one counts. None runs for somebody who has left meanwhile. */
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

import { useMemo, useRef } from "react";
import { type GestureResponderHandlers, PanResponder } from "react-native";

const START = 20;
const FAR = 100;

/** Handlers for a view that the user closes by a swipe towards an edge. Without `close` a swipe does nothing. */
export function useSwipeAway(edge: "down" | "right", close?: () => void): GestureResponderHandlers {
  const latest = useRef(close);
  latest.current = close;
  return useMemo(() => {
    const along = ({ dx, dy }: { dx: number; dy: number }) => (edge === "down" ? dy : dx);
    const across = ({ dx, dy }: { dx: number; dy: number }) => Math.abs(edge === "down" ? dx : dy);
    return PanResponder.create({
      // A list inside the view scrolls after a shorter way, and then the gesture belongs to the list.
      onMoveShouldSetPanResponder: (_, way) => !!latest.current && along(way) > START && along(way) > 2 * across(way),
      onPanResponderRelease: (_, way) => {
        const speed = edge === "down" ? way.vy : way.vx;
        if (along(way) > FAR || speed > 0.5) latest.current?.();
      },
    }).panHandlers;
  }, [edge]);
}

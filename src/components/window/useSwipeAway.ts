import { useMemo, useRef } from "react";
import { type GestureResponderHandlers, PanResponder } from "react-native";

const START = 20;
const FAR = 100;

/** Handlers for a view that closes when it is swept towards an edge. Without an action the view stays. */
export function useSwipeAway(edge: "down" | "right", close?: () => void): GestureResponderHandlers {
  const latest = useRef(close);
  latest.current = close;
  return useMemo(() => {
    const along = ({ dx, dy }: { dx: number; dy: number }) => (edge === "down" ? dy : dx);
    const across = ({ dx, dy }: { dx: number; dy: number }) => Math.abs(edge === "down" ? dx : dy);
    return PanResponder.create({
      // A list inside takes the gesture as soon as it scrolls, which is before this distance.
      onMoveShouldSetPanResponder: (_, way) => !!latest.current && along(way) > START && along(way) > 2 * across(way),
      onPanResponderRelease: (_, way) => {
        const speed = edge === "down" ? way.vy : way.vx;
        if (along(way) > FAR || speed > 0.5) latest.current?.();
      },
    }).panHandlers;
  }, [edge]);
}

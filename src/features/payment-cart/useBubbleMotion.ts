import { useEffect, useMemo, useRef, useState } from "react";
import { Animated, Easing, PanResponder } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useNativeDriver } from "../../components/look/nativeDriver";
import { useColumn, useTabBarRoom } from "../../core/screen";
import { settle } from "./bubblePlace";

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver });
const spring = (value: Animated.Value, toValue: number) => Animated.spring(value, { toValue, useNativeDriver });

/**
 * Moves the bubble: it grows when it comes, shakes now and then, and can be dragged; let go, it settles at the nearer side.
 * Gestures set animated values alone, and redraw nothing.
 */
export function useBubbleMotion(shown: boolean) {
  const { width, height } = useColumn();
  const { top } = useSafeAreaInsets();
  const tabs = useTabBarRoom();
  const room = useRef({ width, height, top });
  room.current = { width, height: height - tabs, top };
  const place = useRef({ x: width, y: 0.7 * height });
  /** A press that ends a drag is none. */
  const dragged = useRef(false);
  const [{ x, y, scale, shake, press, side }] = useState(() => {
    const value = (start: number) => new Animated.Value(start);
    const start = settle(place.current, room.current);
    return { x: value(start.x), y: value(start.y), scale: value(0), shake: value(0), press: value(0), side: value(-1) };
  });

  const { come, wiggle, drag } = useMemo(() => {
    const come = () => {
      const to = settle(place.current, room.current);
      place.current = to;
      spring(x, to.x).start();
      spring(y, to.y).start();
      move(side, to.left ? 1 : -1, 500).start();
    };
    const wiggle = () => {
      const legs = [-10, 1, -10, 1, -10, 1, -10].map((to, leg) => move(shake, to, leg ? 100 : 50));
      Animated.sequence([...legs, move(shake, 0, 50)]).start();
    };
    const letGo = (dx: number, dy: number) => {
      place.current = { x: place.current.x + dx, y: place.current.y + dy };
      spring(press, 0).start();
      come();
      setTimeout(() => {
        dragged.current = false;
      }, 100);
    };
    const drag = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > 4,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        dragged.current = true;
        // It may be on its way to a side.
        x.stopAnimation((now) => {
          place.current.x = now;
        });
        y.stopAnimation((now) => {
          place.current.y = now;
        });
        move(press, 1, 100).start();
      },
      onPanResponderMove: (_, { dx, dy }) => {
        x.setValue(place.current.x + dx);
        y.setValue(place.current.y + dy);
      },
      onPanResponderRelease: (_, { dx, dy }) => letGo(dx, dy),
      onPanResponderTerminate: (_, { dx, dy }) => letGo(dx, dy),
    }).panHandlers;
    return { come, wiggle, drag };
  }, [x, y, shake, press, side]);

  // A phone that is turned has its sides elsewhere.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each change of the room
  useEffect(come, [width, height, top, tabs]);

  useEffect(() => {
    if (!shown) return scale.setValue(0);
    const easing = Easing.out(Easing.exp);
    const growth = Animated.timing(scale, { toValue: 1, delay: 100, duration: 500, easing, useNativeDriver });
    growth.start();
    const timer = setInterval(wiggle, 5000);
    return () => {
      growth.stop();
      clearInterval(timer);
    };
  }, [shown, scale, wiggle]);

  const size = Animated.multiply(scale, press.interpolate({ inputRange: [0, 1], outputRange: [1, 0.9] }));
  return {
    drag,
    dragged,
    wiggle,
    moves: [{ translateX: Animated.add(x, shake) }, { translateY: y }, { scale: size }],
    /** From -1 at the right side to 1 at the left. */
    side,
  };
}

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
 * Moves the bubble: it grows when it appears, shakes now and then, and can be dragged. After a drag it slides to the
 * nearer side. Gestures only set animated values, so that nothing is drawn anew.
 */
export function useBubbleMotion(shown: boolean) {
  const { width, height } = useColumn();
  const { top } = useSafeAreaInsets();
  const tabs = useTabBarRoom();
  const room = useRef({ width, height, top });
  room.current = { width, height: height - tabs, top };
  // On a low screen, too, the bubble begins above the page's lower buttons.
  const place = useRef({ x: width, y: Math.min(0.7 * height, height - 230) });
  /** True during a drag and shortly after, so that its end doesn't count as a tap. */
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
        // The bubble may still be sliding to a side. The drag begins at the place that it has reached.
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

  // When the phone is turned, the bubble slides to the side of the new window.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when the room for the bubble changes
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
    /** Moves from -1, while the bubble is at the right side, to 1 at the left side. */
    side,
  };
}

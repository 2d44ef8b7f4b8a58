import { useEffect, useMemo, useRef, useState } from "react";
import { Image, PanResponder, StyleSheet, View } from "react-native";
import { Box, Text } from "../../core/theme";
import { takeSnapshot } from "../../device/snapshot";
import { Icons } from "../look/Icons";
import { usePictureSize } from "./usePictureSize";

interface CropStepProps {
  uri: string;
  /** A frame that lies, for cards; a picture that stands is turned to fill it. */
  lying: boolean;
  /** The cut picture is on its way; a second tap cuts no other one. */
  busy: boolean;
  onDone: (picture: ReturnType<typeof takeSnapshot>) => void;
  onCancel: () => void;
}

interface View2D {
  zoom: number;
  /** How far the picture's middle lies from the frame's. */
  x: number;
  y: number;
}

const within = (value: number, most: number) => Math.min(most, Math.max(-most, value));

/** The picture is moved, enlarged and turned under a frame, and what the frame shows is kept. */
export function CropStep({ uri, lying, busy, onDone, onCancel }: CropStepProps) {
  const frame = useRef<View>(null);
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [turns, setTurns] = useState(0);
  const [view, setView] = useState<View2D>({ zoom: 1, x: 0, y: 0 });
  const { width } = usePictureSize();
  const height = width * (lying ? 3 / 4 : 4 / 3);

  const fail = useRef((error: unknown) => onDone(Promise.reject(error)));
  useEffect(() => {
    const measured = (width: number, height: number) => {
      setSize({ width, height });
      setTurns(lying && height > width ? 3 : 0);
    };
    Image.getSize(uri, measured, fail.current);
  }, [uri, lying]);

  const { width: wide = 1, height: high = 1 } = size ?? {};
  const [across, down] = turns % 2 ? [high, wide] : [wide, high];
  const cover = Math.max(width / across, height / down);
  /** The frame stays filled. */
  const bounded = ({ zoom, x, y }: View2D): View2D => ({
    zoom,
    x: within(x, (across * cover * zoom - width) / 2),
    y: within(y, (down * cover * zoom - height) / 2),
  });
  const enlarge = (by: number) => setView((now) => bounded({ ...now, zoom: Math.min(5, Math.max(1, now.zoom * by)) }));

  const latest = useRef({ view, bounded });
  latest.current = { view, bounded };
  const drag = useMemo(() => {
    let start = latest.current.view;
    let spread = 0;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        start = latest.current.view;
        spread = 0;
      },
      onPanResponderMove: ({ nativeEvent: { touches } }, { dx, dy }) => {
        const [one, two] = touches;
        const now = one && two ? Math.hypot(one.pageX - two.pageX, one.pageY - two.pageY) : 0;
        if (now && !spread) [spread, start] = [now, latest.current.view];
        const zoom = now ? Math.min(5, Math.max(1, (start.zoom * now) / spread)) : latest.current.view.zoom;
        setView(latest.current.bounded({ zoom, x: start.x + dx, y: start.y + dy }));
      },
    });
  }, []);

  const { zoom, x, y } = bounded(view);
  const drawn = { width: wide * cover * zoom, height: high * cover * zoom };
  const left = (width - drawn.width) / 2 + x;
  const top = (height - drawn.height) / 2 + y;
  return (
    <Box flex={1} justifyContent="space-evenly">
      <Text variant="body_2" color="white" textAlign="center">
        Geser foto agar pas di dalam bingkai.
      </Text>
      <View {...drag.panHandlers} style={{ height, alignSelf: "center" }}>
        <View ref={frame} collapsable={false} style={[styles.frame, { width, height }]}>
          {size && (
            <Image
              source={{ uri }}
              style={[styles.picture, drawn, { left, top, transform: [{ rotate: `${turns * 90}deg` }] }]}
            />
          )}
        </View>
      </View>
      <View style={styles.buttons}>
        <Icons.Feather name="x" size={26} color="white" label="Batal" onPress={onCancel} />
        <Icons.Feather name="zoom-out" size={26} color="white" label="Perkecil" onPress={() => enlarge(1 / 1.25)} />
        <Icons.Feather name="zoom-in" size={26} color="white" label="Perbesar" onPress={() => enlarge(1.25)} />
        <Icons.Feather
          name="rotate-cw"
          size={26}
          color="white"
          label="Putar"
          onPress={() => setTurns((turns + 1) % 4)}
        />
        <Icons.Feather
          name="check"
          size={26}
          color="white"
          label="Potong"
          onPress={() => size && !busy && onDone(takeSnapshot(frame))}
        />
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden", backgroundColor: "black" },
  picture: { position: "absolute" },
  buttons: { flexDirection: "row", justifyContent: "space-evenly" },
});

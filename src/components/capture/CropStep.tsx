import { useEffect, useMemo, useRef, useState } from "react";
import { Image, PanResponder, StyleSheet, View } from "react-native";
import { Box, Text } from "../../core/theme";
import { takeSnapshot } from "../../device/snapshot";
import { Icons } from "../look/Icons";
import { usePictureSize } from "./usePictureSize";

interface CropStepProps {
  uri: string;
  /** Makes the frame wider than high, for cards. A picture that is higher than wide is turned to fill the frame. */
  lying: boolean;
  /** True while the cut picture is uploaded. Another tap on the button has no effect then. */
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

/** The user moves, enlarges and turns a picture under a frame. Only what the frame shows is kept. */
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
  /** Limits how far the picture can be moved, so that it always fills the frame. */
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
    /** How far two fingers were apart when the second one touched the screen. 0 while there is only one. */
    let firstGap = 0;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Otherwise an iPhone would take a move to the right for the swipe that closes the window, and lose the photo.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        start = latest.current.view;
        firstGap = 0;
      },
      onPanResponderMove: ({ nativeEvent: { touches } }, { dx, dy }) => {
        const [first, second] = touches;
        const gap = first && second ? Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) : 0;
        if (gap && !firstGap) [firstGap, start] = [gap, latest.current.view];
        const zoom = gap ? Math.min(5, Math.max(1, (start.zoom * gap) / firstGap)) : latest.current.view.zoom;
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
        <Icons.Feather
          name="zoom-out"
          size={26}
          color="white"
          label="Perkecil"
          repeats
          onPress={() => enlarge(1 / 1.25)}
        />
        <Icons.Feather name="zoom-in" size={26} color="white" label="Perbesar" repeats onPress={() => enlarge(1.25)} />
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

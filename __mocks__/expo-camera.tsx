import { type Ref, useEffect, useImperativeHandle } from "react";
import { View, type ViewProps } from "react-native";

const granted = async () => ({ granted: true, canAskAgain: true, status: "granted" });
export const Camera = { getCameraPermissionsAsync: jest.fn(granted), requestCameraPermissionsAsync: jest.fn(granted) };

/** Each shot of any camera; a test may let one fail. */
export const takePictureAsync = jest.fn(async () => ({ uri: "file:///shot.jpg" }));

/** A test reads a code by the event "barcodeScanned". */
export function CameraView({
  ref,
  onCameraReady,
  ...props
}: ViewProps & { ref?: Ref<object>; onCameraReady?: () => void }) {
  useImperativeHandle(ref, () => ({ takePictureAsync }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: ready once
  useEffect(() => onCameraReady?.(), []);
  return <View testID="camera" {...props} />;
}

import { type Ref, useEffect, useImperativeHandle } from "react";
import { View, type ViewProps } from "react-native";

const granted = async () => ({ granted: true, canAskAgain: true, status: "granted" });
export const Camera = { getCameraPermissionsAsync: jest.fn(granted), requestCameraPermissionsAsync: jest.fn(granted) };

/** Takes a photo, whichever camera is shown. A test may let it fail. */
export const takePictureAsync = jest.fn(async () => ({ uri: "file:///shot.jpg" }));

/** To scan a code, a test fires the event "barcodeScanned". */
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

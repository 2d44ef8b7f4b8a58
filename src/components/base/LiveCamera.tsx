import { useEffect, useRef, useState } from "react";
import { isAllowed } from "../../core/permissions";
import type { CameraProps } from "../../device/camera";
import type { Rationale } from "../../device/permissions";
import { useLoaded } from "./useLoaded";

const camera = () => import("../../device/camera");

/** What the camera sees, once the user allows it; nothing before. */
export function LiveCamera({ rationale, ...props }: CameraProps & { rationale: Rationale }) {
  const Camera = useLoaded(camera)?.default;
  const [allowed, setAllowed] = useState(false);
  const words = useRef(rationale);
  useEffect(() => {
    isAllowed("camera", words.current).then(setAllowed, () => {});
  }, []);
  return Camera && allowed ? <Camera {...props} /> : null;
}

import type { ComponentProps } from "react";
import { useUploading } from "../../core/uploads";
import { Button } from "./Button";

/**
 * The button for what the screen is there for, such as "Simpan". It waits while a file that the user has chosen on the
 * screen is being uploaded.
 */
export const MainButton = ({ loading, ...props }: ComponentProps<typeof Button>) => (
  <Button bgColor="primary" loading={useUploading() || loading} {...props} />
);

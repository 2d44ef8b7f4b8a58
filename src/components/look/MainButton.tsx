import type { ComponentProps } from "react";
import { Button } from "./Button";

/** The button for what the screen is there for, such as "Simpan". */
export const MainButton = (props: ComponentProps<typeof Button>) => <Button bgColor="primary" {...props} />;

import type { ComponentProps } from "react";
import { Button } from "./Button";

/** What a screen is there for: "Simpan", "Lanjutkan". */
export const MainButton = (props: ComponentProps<typeof Button>) => <Button bgColor="primary" {...props} />;

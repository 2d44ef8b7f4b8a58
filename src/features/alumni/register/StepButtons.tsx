import type { ComponentProps } from "react";
import { Button } from "../../../components/look/Button";
import { Icons } from "../../../components/look/Icons";
import { Box, type Color, inkFor, inks } from "../../../core/theme";

interface StepButtonsProps {
  first: boolean;
  last: boolean;
  /** Missing where nothing can be sent. */
  onNext?: () => void;
  onBack: () => void;
  busy: boolean;
}

const Control = (props: ComponentProps<typeof Button>) => <Button containerStyle={{ flexShrink: 1 }} {...props} />;
const chevron = (side: "left" | "right", color: string) => (
  <Icons.Feather name={`chevron-${side}`} size={20} color={color} />
);

/** The ways back and on, at the foot of each step. */
export function StepButtons({ first, last, onNext, onBack, busy }: StepButtonsProps) {
  const back: [label: string, fill: Color, ink: Color] = first
    ? ["Keluar", "dangerLight", "dangerDark"]
    : ["Kembali", "primaryLightest", "primary"];
  const next = last
    ? { label: "Selesai", iconRight: chevron("right", inkFor("secondary")) }
    : ({
        label: "Selanjutnya",
        bgColor: "primaryLightest",
        textColor: "primary",
        iconRight: chevron("right", inks.primary),
      } as const);
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="m" padding="m" backgroundColor="white">
      <Control
        label={back[0]}
        bgColor={back[1]}
        textColor={back[2]}
        iconLeft={chevron("left", inks[back[2]])}
        onPress={onBack}
      />
      {onNext && <Control {...next} loading={busy} onPress={onNext} />}
    </Box>
  );
}

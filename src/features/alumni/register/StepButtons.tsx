import { Button } from "../../../components/look/Button";
import { Icons } from "../../../components/look/Icons";
import { Box, type Color, inkFor, inks } from "../../../core/theme";

interface Look {
  label: string;
  bgColor: Color;
  textColor: Color;
}

const quiet = { bgColor: "primaryLightest", textColor: "primary" } as const;
const looks = {
  leave: { label: "Keluar", bgColor: "dangerLight", textColor: inkFor("dangerLight") },
  back: { label: "Kembali", ...quiet },
  next: { label: "Selanjutnya", ...quiet },
  send: { label: "Selesai", bgColor: "secondary", textColor: inkFor("secondary") },
} satisfies Record<string, Look>;

interface StepButtonsProps {
  first: boolean;
  last: boolean;
  onBack: () => void;
  /** Called by the button to go on. A step without this function has no such button. */
  onNext?: () => void;
  busy: boolean;
}

/** The buttons at the foot of each step, to go back and to go on. */
export function StepButtons({ first, last, onBack, onNext, busy }: StepButtonsProps) {
  const back = looks[first ? "leave" : "back"];
  const next = looks[last ? "send" : "next"];
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="space-between"
      gap="s"
      paddingHorizontal="s"
      paddingVertical="m"
      backgroundColor="white"
    >
      <Button
        {...back}
        iconLeft={<Icons.Feather name="chevron-left" size={20} color={inks[back.textColor]} />}
        onPress={onBack}
      />
      {onNext && (
        <Button
          {...next}
          iconRight={<Icons.Feather name="chevron-right" size={20} color={inks[next.textColor]} />}
          loading={busy}
          onPress={onNext}
        />
      )}
    </Box>
  );
}

import { useIsFocused } from "@react-navigation/native";
import { useSections } from "../../../components/window/useSections";
import { useTour } from "../../../components/window/useTour";
import { setTAIslami } from "../../../core/slices/main";
import { useAppDispatch, useAppSelector } from "../../../core/store";

/** What the guided tour says about each section. */
const texts = {
  prayer: {
    title: "Waktu Sholat",
    description:
      "Sebagai seorang Muslim, sholat itu nomor 1. Lihat selalu jadwal sholat terdekat disini agar kita dapat sholat di awal waktu dan sesuai waktu lokal di manapun Anda berada.",
  },
  menu: {
    title: "Tuntunan Amaliyah Sehari-hari",
    description:
      "Anda tentunya menginginkan pengetahuan & tuntunan keseharian seperti amaliyah dalam Agama sesuai aqidah, yg semuanya akan tersedia disini baik yang wajib maupun sunah.",
  },
  learning: {
    title: "Perluas Wawasan Agama",
    description:
      "Disini Anda dapat memperluas wawasan atau menghilangkan kemusykilan mengenai suatu isu dari sudut pandang Agama dengan bertanya langsung kepada Ustadz ataupun membaca kitab-kitab yang tersedia.",
  },
};

type Step = keyof typeof texts;
const steps = Object.keys(texts) as Step[];

/** The guided tour of the home screen of "Islami". It begins after the tour of the tab bar. */
export function useIslamicTour() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isDue = useAppSelector(({ main }) => main.tour_app_islami && !main.tour_app_main);
  const { scroll, measure, scrollTo } = useSections();
  const tour = useTour<Step>({
    active: isDue && isFocused,
    steps,
    delay: 300,
    gap: 300,
    onStart: scrollTo,
    onMove: (from, to) => scrollTo(steps.indexOf(to) > steps.indexOf(from) ? from : undefined),
    onClose: () => dispatch(setTAIslami(false)),
  });
  return {
    scroll,
    measure,
    /** The properties of the `ToolTipContent` around a section. */
    step: (section: Step) => ({ ...tour.step(section), ...texts[section], textposition: "bottom" as const }),
  };
}

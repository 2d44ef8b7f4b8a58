import { useIsFocused } from "@react-navigation/native";
import { useSections } from "../../components/window/useSections";
import { useTour } from "../../components/window/useTour";
import { BRANCH_APP_DATA } from "../../core/branchConfig";
import { useColumn } from "../../core/screen";
import { setTABeranda } from "../../core/slices/main";
import { useAppDispatch, useAppSelector } from "../../core/store";
import { BRANCH_APP_TYPE, BRANCH_BILLING_NAME_LOWER, BRANCH_STUDENT_TYPE } from "../../settings/app";

const { app_name, name } = BRANCH_APP_DATA;

/** What the guided tour says about each section. */
const tourTexts = {
  wallet: {
    title: "Wallet",
    description: `${app_name} membuka layanan simpanan berakad Wadi'ah yg dapat Anda gunakan sebagai sumber dana dalam mengirimkan uang bekal Anak Anda, membayar ${BRANCH_BILLING_NAME_LOWER} Anak Anda langsung kepada Yayasan/Unit Pendidikan ${name}, serta dapat digunakan untuk membayar maupun membeli produk dalam Platform ini termasuk beribadah dalam hal ZISWAF.`,
  },
  profession: {
    title: `Keperluan ${BRANCH_APP_TYPE}`,
    description: `Bila Anda merupakan bagian dari pengurus/pengasuh ${name}.  Anda dapat mendaftar lalu menjalankan pekerjaan Anda sebagai Civitas Akademik maupun Non Akademik ${name}.`,
  },
  anak_anda: {
    title: `Pantau Anak ${BRANCH_STUDENT_TYPE}`,
    description: `Pantau segala kegiatan & perkembangan baik pendidikan maupun kesehatan Anak Anda dan juga uang saku & tagihan ${BRANCH_BILLING_NAME_LOWER} Anak Anda pada menu ini. Selain itu, Anda juga mendapat informasi langsung mengenai kegiatan - kegiatan Anak Anda selama di ${name}.`,
  },
  donasi: {
    title: "Amalan",
    description: `Pembayaran Zakat atau Donasi (Infaq/Sedekah) dapat Anda lakukan pada menu ini. Hasil Zakat ataupun Donasi akan dikelola oleh ${name} dan ditasarufkan kepada pihak yang berhak oleh unit LAZISWAF ${name}.`,
  },
};

export type TourKey = keyof typeof tourTexts;

/**
 * The guided tour of the home screen. It starts after the tour of the tab bar, and scrolls to each section that it
 * explains.
 */
export function useHomeTour(steps: TourKey[]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isDue = useAppSelector(({ main }) => main.tour_app_beranda && !main.tour_app_main);
  const { scroll, measure, scrollTo } = useSections();
  const column = useColumn();
  const tour = useTour<TourKey>({
    active: isDue && isFocused,
    steps,
    delay: 800,
    gap: 600,
    onStart: scrollTo,
    onMove: (from, to) => {
      const isForward = steps.indexOf(to) > steps.indexOf(from);
      const [section, share] = isForward ? [from, 0.3] : [to, 0.5];
      scrollTo(section, share * column.height);
    },
    onClose: () => {
      scrollTo();
      dispatch(setTABeranda(false));
    },
  });
  return {
    scroll,
    measure,
    /** The properties of a section's bubble. */
    step: (section: TourKey) => ({ ...tour.step(section), ...tourTexts[section] }),
  };
}

export type TourStep = ReturnType<ReturnType<typeof useHomeTour>["step"]>;

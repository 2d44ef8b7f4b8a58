import type { ReactNode } from "react";
import { MainButton } from "../../../components/look/MainButton";
import { StatusCard } from "../../../components/look/StatusCard";
import { Failed } from "../../../components/page/Failed";
import { FormPage } from "../../../components/page/FormPage";
import type { GeoPlace } from "../../../core/appServices";
import { OutsideNotice } from "../../staff";
import { CampusCard, LecturerCard } from "./PlaceCards";
import type { Campus } from "./useCampus";

interface CampusPageProps {
  campus: Campus;
  /** The lecturer's own place, which shows below the campus. */
  lecturerPlace: { caption: string; place?: GeoPlace };
  /** What else a lecturer outside the campus should do. */
  advice?: string;
  button: string;
  /** Whether the lecturer has filled in all that is needed. */
  ready: boolean;
  isSending: boolean;
  onSend: () => void;
  children: ReactNode;
}

/** What the pages for a lecturer's check-in and check-out have in common. */
export function CampusPage({
  campus,
  lecturerPlace,
  advice = "",
  button,
  ready,
  isSending,
  onSend,
  children,
}: CampusPageProps) {
  const { place, failure, here, errorMessage, inside, away, located, locate } = campus;
  const outside = `Anda berada ${away} meter di luar Area Kampus. ${advice} jika anda merasa berada di dalam Area Kampus, matikan GPS lalu tekan tombol refresh disamping.`;
  return (
    <FormPage saving={isSending}>
      {errorMessage && <StatusCard type="danger" message={errorMessage} onRefresh={locate} />}
      {place && <CampusCard place={place} />}
      {failure && <Failed {...failure} />}
      {lecturerPlace.place && <LecturerCard caption={lecturerPlace.caption} place={lecturerPlace.place} here={here} />}
      {!inside && <OutsideNotice text={outside} onRefresh={locate} />}
      {children}
      <MainButton label={button} disabled={!ready || !located} loading={isSending} onPress={onSend} />
    </FormPage>
  );
}

import type { ReactNode } from "react";
import { MainButton } from "../../../components/look/MainButton";
import { StatusCard } from "../../../components/look/StatusCard";
import { Failed } from "../../../components/page/Failed";
import { FormPage } from "../../../components/page/FormPage";
import type { GeoPlace } from "../../../core/appServices";
import { OutsideNotice } from "../../staff";
import { CampusCard, OwnCard } from "./PlaceCards";
import type { Campus } from "./useCampus";

interface CampusPageProps {
  campus: Campus;
  /** The place that is shown beside the campus. */
  own: { caption: string; place?: GeoPlace };
  /** What else somebody outside should do. */
  advice?: string;
  button: string;
  /** Whether everything is there that has to be sent. */
  ready: boolean;
  isSending: boolean;
  onSend: () => void;
  children: ReactNode;
}

/** Where a lecturer's day begins and ends. */
export function CampusPage({ campus, own, advice = "", button, ready, isSending, onSend, children }: CampusPageProps) {
  const { place, failure, here, errorMessage, inside, away, located, locate } = campus;
  const outside = `Anda berada ${away} meter di luar Area Kampus. ${advice} jika anda merasa berada di dalam Area Kampus, matikan GPS lalu tekan tombol refresh disamping.`;
  return (
    <FormPage saving={isSending}>
      {errorMessage && <StatusCard type="danger" message={errorMessage} onRefresh={locate} />}
      {place && <CampusCard place={place} />}
      {failure && <Failed {...failure} />}
      {own.place && <OwnCard caption={own.caption} place={own.place} here={here} />}
      {!inside && <OutsideNotice text={outside} onRefresh={locate} />}
      {children}
      <MainButton label={button} disabled={!ready || !located} loading={isSending} onPress={onSend} />
    </FormPage>
  );
}

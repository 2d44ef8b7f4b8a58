import { useEffect, useRef, useState } from "react";
import type { FieldErrors, UseFormReturn } from "react-hook-form";
import type { GeoPlace } from "../../../core/appServices";
import { showAlert, showFailure, showToast } from "../../../core/messages";
import { refresh } from "../../../core/queries";
import type { User } from "../../../core/records";
import { useUser } from "../../../core/user";
import { useSendOnce } from "../../../core/useSendOnce";
import { activateAccount } from "../requests";
import type { Identity } from "./form";

/** What a place lacks is sent as an empty text, not as the word "null". */
const text = (value?: string | number | null) => String(value ?? "");

/** The coordinates are those of the village, not of the point that the user has chosen on the map. */
const applicationOf = (identity: Identity, user: User | undefined, place: GeoPlace) => ({
  ...identity,
  fullname: user?.name,
  phone: user?.phone,
  email: user?.email,
  eva: user?.eva,
  address_lat: text(place.village_lat),
  address_long: text(place.village_long),
  province_id: text(place.province_id),
  province_name: text(place.province_name),
  city_id: text(place.city_id),
  city_name: text(place.city_name),
  district_id: text(place.district_id),
  district_name: text(place.district_name),
  village_id: text(place.village_id),
  village_name: text(place.village_name),
});

/** The texts of the service's complaints, which may be nested in any way. */
const complaints = (errors: unknown): string[] =>
  typeof errors === "object" ? Object.values(errors ?? {}).flatMap(complaints) : [String(errors)];

/** The error code: the rule that each field breaks. It shows nothing of what the user has typed. */
const rulesOf = (errors: FieldErrors<Identity>) =>
  JSON.stringify(Object.fromEntries(Object.entries(errors).map(([name, error]) => [name, error.type])));

interface Steps {
  incomplete: () => void;
  /** Looks up the place once more. */
  findPlace: () => void;
  accepted: () => void;
}

/** Sends the application. If only the place is missing, the form is sent by itself as soon as the place is known. */
export function useApplication(form: UseFormReturn<Identity>, place: GeoPlace | undefined, steps: Steps) {
  const { user } = useUser();
  const [send, sending] = useSendOnce();
  const [waiting, setWaiting] = useState(false);

  const apply = async (identity: Identity) => {
    setWaiting(!place);
    if (!place) {
      steps.findPlace();
      return showToast("Lokasi anda tidak temukan, pastikan anda telah menentukan lokasi dan GPS HP anda telah aktif.");
    }
    await send(activateAccount(applicationOf(identity, user, place)), (reply) => {
      const refused = complaints(reply?.errors ?? {}).join("\n");
      if (refused) showFailure(refused);
      else steps.accepted();
    });
    refresh("status");
  };
  const refuse = (errors: FieldErrors<Identity>) => {
    setWaiting(false);
    showAlert({
      title: "Data Tidak Lengkap",
      message: `Harap lengkapi data yang diminta. Kode error: ${rulesOf(errors)}`,
    });
    steps.incomplete();
  };
  const submit = form.handleSubmit(apply, refuse);

  const latest = useRef({ waiting, submit });
  latest.current = { waiting, submit };
  useEffect(() => {
    if (place && latest.current.waiting) latest.current.submit();
  }, [place]);
  return { submit, sending };
}

export { GuestBookIcon, HafalanIcon, NilaiIcon, PelanggaranIcon, PerizinanIcon, PresensiIcon } from "./menu/papers";
export { AlumniIcon, MengajarIcon, PerwalianIcon, PPDBIcon } from "./menu/people";
export { BusIcon, KampusIcon, KopontrenIcon, PatrolIcon } from "./menu/places";
export {
  CateringIcon,
  KesehatanIcon,
  KonselingIcon,
  LaundryIcon,
  PrestasiIcon,
  WalletIcon,
  ZakatIcon,
} from "./menu/things";

import { Linking } from "react-native";
import { device } from "../device/info";
import { whatsappLink } from "../device/whatsapp";
import { CUSTOMER_SERVICES, type CustomerService } from "../settings/app";
import { BRANCH_APP_DATA } from "./branchConfig";
import { type Sheets, sheets, showToast } from "./messages";
import type { User } from "./records";
import type { MainState } from "./slices/main";
import { store } from "./store";

type Contact = Sheets["contacts"]["contacts"][number];
type Session = Pick<MainState, "pesantren" | "user" | "userProfessions" | "customerServices">;

/** The part of the greeting that tells the administrators who writes to them. */
function introduction({ name, eva }: User, professions: string[], institution: string): string {
  const who = name ? `Saya ${name}` : "Saya";
  const role = professions.length ? ` sebagai ${professions.join(" , ")}` : "";
  const account = eva ? ` dengan Nomor Rekening ${eva}` : "";
  const app = `${BRANCH_APP_DATA.app_name} (${device.platform}) versi ${device.version}`;
  return `\n\n${who}${role} dari ${institution}${account}.\n\nMenggunakan aplikasi ${app}\n\n`;
}

export function greetingOf({ pesantren, user, userProfessions }: Session, topic = ""): string {
  const institution = pesantren?.name || BRANCH_APP_DATA.name;
  const who = user ? introduction(user, userProfessions, institution) : "";
  return `Assalamualaikum Admin ${pesantren?.app_name || BRANCH_APP_DATA.app_name}.${who} ${topic}`;
}

/**
 * How users can reach customer service: by the contacts that the service has sent, else by the phone of the institution
 * that the user has chosen, else by the build's own contacts. Contacts without an address are left out.
 */
export function contactsOf({ pesantren, customerServices }: Session): Contact[] {
  const partner = pesantren?.admin_phone && pesantren.app_id !== device.applicationId;
  const builtIn: CustomerService[] = partner
    ? [{ type: "whatsapp", destination: pesantren.admin_phone }]
    : CUSTOMER_SERVICES;
  const services = customerServices?.length ? customerServices : builtIn;
  return services.filter((service): service is Contact => !!service.destination);
}

/**
 * Opens the sheet "Hubungi Kami", from which the user writes to customer service. The application writes the beginning
 * of the message, which ends with `topic`.
 */
export function callCustomerCenter(topic?: string): void {
  const { main } = store.getState();
  sheets.show({ name: "contacts", greeting: greetingOf(main, topic), contacts: contactsOf(main) });
}

const mailbox = (address: string) => address.split("@").map(encodeURIComponent).join("@");

/** The link that opens a new mail in the phone's mail program. */
export const mailLink = (address: string, subject: string, body = ""): string =>
  `mailto:${mailbox(address)}?subject=${encodeURIComponent(subject)}${body && `&body=${encodeURIComponent(body)}`}`;

/** Opens a contact's channel and closes the sheet. */
export function openContact({ type, destination }: Contact, greeting: string): void {
  const open = (link: string, failed = () => {}) => Linking.openURL(link).catch(failed);
  if (type === "whatsapp") open(whatsappLink(destination, greeting), () => showToast("Harap install Whatsapp."));
  else if (type === "gmail") open(mailLink(destination, greeting));
  else open(destination);
  sheets.hide();
}

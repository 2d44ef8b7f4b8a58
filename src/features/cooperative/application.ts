import type { User } from "../../core/records";
import { dayOf } from "../../helpers/dates";
import type { Card } from "./card";
import { newMember } from "./requests";

/** An empty application for a membership. The form holds the group and the bank by name. */
export const emptyApplication = () => ({
  own_nik: "",
  nik: "",
  name: "",
  group: "",
  phone: "",
  pob: "",
  dob: new Date(),
  address: "",
  bank: "",
  account_no: "",
  heir_name: "",
  heir_phone: "",
});

export type Application = ReturnType<typeof emptyApplication>;

export type ApplicationBody = ReturnType<typeof applicationBody>;

export function applicationBody(
  typed: Application,
  user?: User,
  groups: { id: number; name: string }[] = [],
  banks: { name: string; value?: string }[] = [],
) {
  const { name, nik, pob, dob, phone, address } = typed;
  return {
    ...newMember,
    name,
    group: groups.find((group) => group.name === typed.group)?.id ?? "",
    nik,
    pob,
    dob: dayOf(dob),
    phone,
    bank_account: { bank: banks.find((bank) => bank.name === typed.bank)?.value ?? "", no: typed.account_no },
    address,
    join_date: dayOf(),
    user: { id: user?.id, phone: user?.phone, name: user?.name, eva: user?.eva, nik: typed.own_nik },
    beneficiary: { name: typed.heir_name, phone: typed.heir_phone },
  };
}

/** What corrects an application that the service already has. The service doesn't let the group be changed. */
export const correctionOf = ({ bank_account, beneficiary, ...body }: ApplicationBody): Card => ({
  name: body.name,
  nik: body.nik,
  phone: body.phone,
  pob: body.pob,
  dob: body.dob,
  bank_account: bank_account.bank,
  bank_account_no: bank_account.no,
  address: body.address,
  beneficiary_name: beneficiary.name,
  beneficiary_phone: beneficiary.phone,
});

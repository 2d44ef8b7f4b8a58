import type { User } from "../../core/records";
import { dayOf } from "../../helpers/dates";
import type { Card } from "./card";
import { newMember } from "./requests";

/** An empty application for a membership. The form shows the names of the group and the bank. */
export const emptyApplication = () => ({
  own_nik: "",
  nik: "",
  name: "",
  group: "",
  group_id: "" as number | string,
  phone: "",
  pob: "",
  dob: new Date(),
  address: "",
  bank: "",
  bank_code: "",
  account_no: "",
  heir_name: "",
  heir_phone: "",
});

export type Application = ReturnType<typeof emptyApplication>;

export type ApplicationBody = ReturnType<typeof applicationBody>;

export function applicationBody(typed: Application, user?: User) {
  const { name, nik, pob, dob, phone, address } = typed;
  return {
    ...newMember,
    name,
    group: typed.group_id,
    nik,
    pob,
    dob: dayOf(dob),
    phone,
    bank_account: { bank: typed.bank_code, no: typed.account_no },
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

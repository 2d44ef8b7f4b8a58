type Amount = number | string | null;

/** A membership of the signed-in account: the user's own, or one that they applied for on somebody's behalf. */
export interface CoopMember {
  id: number;
  status: "approved" | "waiting";
  /** The member number. Missing until the officers give one. */
  nia?: number | string;
  name?: string;
  nik?: string;
  pob?: string;
  dob?: string;
  phone?: string;
  address?: string;
  /** A bank's code. */
  bank_account?: string;
  bank_account_no?: string;
  beneficiary_name?: string;
  beneficiary_phone?: string;
  join_date?: string;
  role?: string;
  saving_primary?: Amount;
  saving_mandatory?: Amount;
  saving_mandatory_due?: string;
  saving_deposit?: Amount;
  saving_deposit_maturity?: string;
  cif?: string;
  credit_line?: Amount;
  credit_usage?: Amount;
}

/** The service sends a list of two: the principal saving, which a member pays once, and the mandatory one. */
export interface CoopSetting {
  value: Amount;
}

/**
 * The service sends a list: the savings of all members, the surplus of the closed books, and perhaps a fixed
 * percentage, which replaces the surplus.
 */
export interface CoopStatistic {
  value?: Amount;
  validity?: string;
}

export interface CoopNews {
  image?: string;
  title: string;
  created_on: string;
  /** HTML. */
  content?: string;
}

export interface CoopSavingProduct {
  business_type: string;
  business_unit?: string;
}

export interface MemberSaving {
  saving_name: string;
  saving_code: string;
  saving_description?: string;
  ending_balance: Amount;
}

export interface CoopInvestment {
  id: number;
  business_unit: string;
  business_type: string;
  branch?: string;
  covenant?: string;
  tenor?: number;
  tenor_unit?: string;
  value?: Amount;
}

export interface MemberInvestment {
  share_value: Amount;
  investment_value: Amount;
}

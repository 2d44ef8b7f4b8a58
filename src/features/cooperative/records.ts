type Amount = number | string | null;

/** One membership of the signed-in account: the holder's own, or one that they applied for on somebody's behalf. */
export interface CoopMember {
  id: number;
  status: "approved" | "waiting";
  /** Absent until the officers give one. */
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

/** Read by position: the principal saving, the mandatory one. */
export interface CoopSetting {
  value: Amount;
}

/** Read by position: all savings, the pool of the closed books, a percentage that goes before it. */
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

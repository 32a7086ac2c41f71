export type GroupBalanceEntry = {
  /** DATA, VOICE, GROUP CALLS or SMS. */
  bundleType?: string;
  value?: number | string;
  /** MB, GB or Minutes. */
  uom?: string;
  displayName?: string;
};

export type GroupMember = {
  name?: string;
  msisdn?: string;
  /** LINKED or pending. */
  status?: string;
  package?: {bundleType?: string; usage?: {value?: number; uom?: string}; size?: {value?: number; uom?: string}}[];
};

export type GroupShareBalances = {
  msisdn?: string;
  isPrimary?: boolean;
  total?: GroupBalanceEntry[];
  usage?: GroupBalanceEntry[];
  sharedUsage?: GroupBalanceEntry[];
  totalMember?: number;
  totalMemberLimit?: number;
  memberDetails?: GroupMember[];
  secondaryInfo?: {
    primaryMsisdn?: string;
    /** Exactly LINKED once accepted. */
    status?: string;
  };
};

export type GroupMemberStatusRequest = {
  msisdnPrimary: string;
  secondaryMsisdn: string;
  status: string;
  IsPrimary: boolean;
};

export type VoiceShareStatus = {isBeneficiary?: boolean; isMasterUser?: boolean; voiceShareBalance?: number};

export type VoiceShareBeneficiaryDetails = {
  masterMsisdn?: string;
  beneficiaryUsage?: string;
  beneficiaryLimit?: string;
};

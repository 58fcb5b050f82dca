export interface ScratchCardRecord {
  transactionId: string;
  isScratched: boolean;
  /** The cover of a card that is still closed, or what stands beside its reward. */
  image: string;
  /** "POINTS", "ALLIANCE_VOUCHER", "TARV_COUPON", or a kind that this version does not know yet. */
  type: string;
  /** Credits, or the code of a voucher or coupon. */
  value?: string | number;
  name?: string;
  share?: { title: string; body: string };
  /** With mark-up. */
  terms?: string;
}

export interface EarnScratchCards {
  title?: string;
  details?: string[];
}

export interface ScratchCardTypes {
  title?: string;
  details?: { image: string; content: string }[];
}

export interface ScratchCardList {
  scratchCards: ScratchCardRecord[];
  earnScratchCards: EarnScratchCards;
  scratchCardTypes: ScratchCardTypes;
  totalCount: number;
}

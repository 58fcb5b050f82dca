import { count, type Fitted, flag, maybe, needed, text } from '#/lib/api/fit';

export const scratchCard = {
  transactionId: needed(text),
  isScratched: flag,
  /** The cover of a card that is still closed, or what stands beside its reward. */
  image: text,
  /** "POINTS", "ALLIANCE_VOUCHER", "TARV_COUPON", or a kind that this version does not know yet. */
  type: text,
  /** Credits, or the code of a voucher or coupon. */
  value: text,
  name: text,
  share: maybe({ title: text, body: text }),
  /** With mark-up. */
  terms: text,
};

export const scratchCardList = {
  scratchCards: [scratchCard],
  earnScratchCards: { title: text, details: [text] },
  scratchCardTypes: { title: text, details: [{ image: text, content: text }] },
  totalCount: count,
};

export type ScratchCardRecord = Fitted<typeof scratchCard>;
export type ScratchCardList = Fitted<typeof scratchCardList>;
/** How cards are earned, and what may be inside. */
export type ScratchCardGuide = Pick<ScratchCardList, 'earnScratchCards' | 'scratchCardTypes'>;

import { count, type Fitted, flag, maybe, needed, text } from '#/lib/api/fit';

export const scratchCard = {
  transactionId: needed(text),
  isScratched: flag,
  /** The cover of a closed card, or the picture above its prize. */
  image: text,
  /** "POINTS", "ALLIANCE_VOUCHER", "TARV_COUPON", or a kind that this version does not know yet. */
  type: text,
  /** The amount of credits, or the code of a voucher or coupon. */
  value: text,
  name: text,
  share: maybe({ title: text, body: text }),
  /** HTML */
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
/** How cards are earned and what they may contain. */
export type ScratchCardGuide = Pick<ScratchCardList, 'earnScratchCards' | 'scratchCardTypes'>;

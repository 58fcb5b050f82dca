import { byKey, count, type Fitted, flag, id, maybe, needed, optional, text } from '../api/fit';

/** A picture and a short text, such as "Free Wi-Fi". */
const feature = { iconUrl: text, title: text };

// These fields do not depend on the price, so the hotel's record may contain them, too.
const roomFacts = optional({
  maxOccupancy: count,
  thumbnail: text,
  baseUrl: text,
  /** The number of pictures. */
  count,
  detail: [feature],
});
const planFacts = optional({
  description: text,
  nonRefundableTextKey: text,
  nonRefundableTextValue: text,
});

const ratePlan = {
  ratePlanCode: needed(text),
  details: [feature],
  ...planFacts,
  ...optional({
    refundable: flag,
    selected: flag,
    /** The number of adults in each chosen room. */
    occupancy: [count],
    /** The price of a room for each number of adults. */
    sumPriceDetails: byKey(count),
    sumRackPriceDetails: byKey(count),
  }),
};

const roomType = {
  roomTypeId: id,
  roomTypeTitle: text,
  ratePlans: [ratePlan],
  ...roomFacts,
  ...optional({
    /** The number of free rooms. */
    rooms: count,
    roomCountText: text,
    soldOut: flag,
  }),
};

/** Room types in the order in which the app shows them. Each key consists of "room_" and the id. */
export const roomTypeMeta = byKey(roomType);

/** Room types without prices, as in the hotel's record. */
export const describedRoomTypes = byKey({
  roomTypeTitle: maybe(text),
  ratePlans: [{ details: [feature], ...planFacts }],
  ...roomFacts,
});

export type RoomFeature = Fitted<typeof feature>;
export type RatePlan = Fitted<typeof ratePlan>;
export type RoomType = Fitted<typeof roomType>;
export type RoomTypeMeta = Fitted<typeof roomTypeMeta>;

/** One room of a booking, as sent in requests. */
export interface RequestedRoom {
  roomTypeId: number | string;
  ratePlan: string;
  isRefundable?: boolean;
  occupancy: number;
}

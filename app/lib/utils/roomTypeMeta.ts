import { byKey, count, type Fitted, flag, id, maybe, needed, optional, text } from '../api/fit';

/** A picture and a short text, such as "Free Wi-Fi". */
const feature = { iconUrl: text, title: text };

// What no price changes. The record of the hotel may tell it before there is a price.
const roomFacts = optional({
  maxOccupancy: count,
  thumbnail: text,
  baseUrl: text,
  /** How many pictures there are. */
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
    /** The adults of each chosen room. */
    occupancy: [count],
    /** Prices of a room by its number of adults. */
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
    /** Rooms that are still free. */
    rooms: count,
    roomCountText: text,
    soldOut: flag,
  }),
};

/** Room types by "room_" and their id, in the order in which they are shown. */
export const roomTypeMeta = byKey(roomType);

/** The same without prices. */
export const describedRoomTypes = byKey({
  roomTypeTitle: maybe(text),
  ratePlans: [{ details: [feature], ...planFacts }],
  ...roomFacts,
});

export type RoomFeature = Fitted<typeof feature>;
export type RatePlan = Fitted<typeof ratePlan>;
export type RoomType = Fitted<typeof roomType>;
export type RoomTypeMeta = Fitted<typeof roomTypeMeta>;

/** One room of a booking, as requests carry it. */
export interface RequestedRoom {
  roomTypeId: number | string;
  ratePlan: string;
  isRefundable?: boolean;
  occupancy: number;
}

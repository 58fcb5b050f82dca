import { byKey, count, type Fitted, flag, id, needed, optional, text } from '../api/fit';

/** A picture and a short text, such as "Free Wi-Fi". */
const feature = { iconUrl: text, title: text };

const ratePlan = {
  ratePlanCode: needed(text),
  details: [feature],
  ...optional({
    description: text,
    refundable: flag,
    selected: flag,
    /** The adults of each chosen room. */
    occupancy: [count],
    /** Prices of a room by its number of adults. */
    sumPriceDetails: byKey(count),
    sumRackPriceDetails: byKey(count),
    nonRefundableTextKey: text,
    nonRefundableTextValue: text,
  }),
};

const roomType = {
  roomTypeId: id,
  roomTypeTitle: text,
  ratePlans: [ratePlan],
  ...optional({
    maxOccupancy: count,
    /** Rooms that are still free. */
    rooms: count,
    roomCountText: text,
    soldOut: flag,
    thumbnail: text,
    baseUrl: text,
    /** How many pictures there are. */
    count,
    detail: [feature],
  }),
};

/** Room types by "room_" and their id, in the order in which they are shown. */
export const roomTypeMeta = byKey(roomType);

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

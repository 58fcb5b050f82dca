/** A picture and a short text, such as "Free Wi-Fi". */
export interface RoomFeature {
  iconUrl: string;
  title: string;
}

export interface RatePlan {
  ratePlanCode: string;
  details: RoomFeature[];
  description?: string;
  refundable?: boolean;
  selected?: boolean;
  /** The adults of each chosen room. */
  occupancy?: number[];
  /** Prices of a room by its number of adults. */
  sumPriceDetails?: Record<string, number>;
  sumRackPriceDetails?: Record<string, number>;
  nonRefundableTextKey?: string;
  nonRefundableTextValue?: string;
}

export interface RoomType {
  roomTypeId: number | string;
  roomTypeTitle: string;
  ratePlans: RatePlan[];
  maxOccupancy?: number;
  /** Rooms that are still free. */
  rooms?: number;
  roomCountText?: string;
  soldOut?: boolean;
  thumbnail?: string;
  baseUrl?: string;
  /** How many pictures there are. */
  count?: number;
  detail?: RoomFeature[];
}

/** Room types by "room_" and their id, in the order in which they are shown. */
export type RoomTypeMeta = Record<string, RoomType>;

/** One room of a booking, as requests carry it. */
export interface RequestedRoom {
  roomTypeId: number | string;
  ratePlan: string;
  isRefundable?: boolean;
  occupancy: number;
}

import { type ApiRequest } from '../http/request';
import { type Hotel, type RatePlan, type RoomType } from '../world';
import { roomPictures } from './gallery';
import { pictureAddress } from './pictures';

/**
 * The fields of a room type that contain no price. The hotel's page and every price contain them.
 */
export function roomRecord(request: ApiRequest, hotel: Hotel, type: RoomType) {
  const pictures = roomPictures(hotel, hotel.roomTypes.indexOf(type));
  return {
    roomTypeId: type.id,
    roomTypeTitle: type.title,
    maxOccupancy: hotel.roomCapacity,
    baseUrl: pictureAddress(request, ''),
    thumbnail: pictures[0] ?? '',
    count: pictures.length,
    detail: iconList(request, type.features),
  };
}

/** The fields of a rate plan that contain no price. */
export const planRecord = ({ code, description, isRefundable }: RatePlan) => ({
  ratePlanCode: code,
  description,
  refundable: isRefundable,
  ...(!isRefundable && {
    nonRefundableTextKey: 'Cancellation',
    nonRefundableTextValue: 'Non-refundable',
  }),
});

export const iconList = (request: ApiRequest, entries: { icon: string; title: string }[]) =>
  entries.map(({ icon, title }) => ({
    iconUrl: pictureAddress(request, `icon/${icon}.svg`),
    title,
  }));

import { platformName } from '@tarvilo/base';
import { select } from 'typed-redux-saga';
import { HotelSelected } from '#/core/analytics/bookingEvents';
import { Strings, Utils } from '#/core/constants';
import { selectPdpData } from '#/state/property/selectors';
import { getChosenRoomTypes } from '#/state/property/stay';
import { type PropertyDetailsData, type PropertyRequestItem } from '#/state/property/types';

/** Reports to analytics which hotel the guest has opened, and its price. */
export function* reportSelection({ city, link = '' }: PropertyRequestItem) {
  const { data } = yield* select(selectPdpData);
  const { checkIn = '', checkOut = '' } = data;
  HotelSelected({
    hotel_name: data.propertyName,
    city,
    checkIn,
    checkout_date: checkOut,
    checkin_obj: `$D_${Utils.convertDateToEpoch(checkIn)}`,
    checkout_obj: `$D_${Utils.convertDateToEpoch(checkOut)}`,
    guests: data.totalOccupancy,
    nights: data.totalNights,
    room_type: getChosenRoomTypes(data.roomTypeMeta),
    rooms: data.rooms,
    locality_name: data.address?.locality,
    currency: 'INR',
    grand_total: data.grandTotal,
    rack_price: data.rackPrice,
    category: data.brandCategory,
    link: Strings.deepLinkPrefix + link,
    web_url: Strings.httpsDeepLinkPrefix + link,
    device: platformName,
    ...describeHotel(data),
  });
}

function describeHotel(hotel: PropertyDetailsData) {
  const { categoryImages, hotelPolicies: policies, nearByPlaces, reviews } = hotel;
  const { baseUrl = '', images = [] } = categoryImages?.['Main'] ?? {};
  const topReview = reviews?.reviewsDetail[0];
  return {
    hotel_id: hotel.propertyId || '',
    image_url: `${baseUrl}/${(baseUrl && images[0]) || ''}`,
    available_tarvcredits: hotel.zezeVodode?.points || '',
    hotel_rating: hotel.rating || '',
    hotel_review_count: reviews?.count || '',
    top_review: topReview?.body || '',
    top_reviewer_name: topReview?.userName || '',
    top_review_rating: topReview?.rating || '',
    hotel_usp: reviews?.reviewKeywords[0],
    guests_reco_rated_percentage: reviews?.filtersText.join(' and ') || '',
    hotel_persuasion_people_booked: hotel.alerts?.recentlyBooked || '',
    hotel_policy_couple_friendly: policies?.['couple_friendly']?.detailedTitle || '',
    hotel_policy_foreign_guest: policies?.['foreign_guest']?.detailedTitle || '',
    hotel_policy_local_id: policies?.['local_id']?.detailedTitle || '',
    hotel_policy_early_checkin: policies?.['early_check_in']?.description || '',
    nearby_restaurant_text: hotel.nearByRestaurantText || '',
    ...describePlaces(nearByPlaces?.['Restaurants'], 'hotel_nearest_restaurant', 3),
    ...describePlaces(nearByPlaces?.['Places to Visit'], 'hotel_places_to_visit', 3),
    ...describePlaces(nearByPlaces?.['Landmarks'], 'hotel_landmark', 3),
    ...describePlaces(nearByPlaces?.['Travel'], 'hotel_travel', 1),
  };
}

type Places = NonNullable<PropertyDetailsData['nearByPlaces']>[string];

function describePlaces(places: Places = [], attribute: string, count: number) {
  const attributes: Record<string, string> = {};
  for (let number = 1; number <= count; number++) {
    const { name, distance } = places[number - 1] ?? {};
    attributes[`${attribute}_${number}`] = name || '';
    attributes[`${attribute}_distance${number}`] = distance || '';
  }
  return attributes;
}

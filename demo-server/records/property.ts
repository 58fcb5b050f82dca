/*
 * Gathers everything a hotel's page shows into one record, by joining the hotel's own fields with
 * the records for its gallery, policies, reviews and rooms. The stay affects the prices and the
 * price message, the guest affects only the credits, and `today` dates the reviews and videos.
 * Parts without content are left out, so a reader of the record has to expect missing keys.
 */
import { type ApiRequest } from '../http/request';
import {
  amenities,
  chooseRooms,
  dayAfter,
  dayText,
  type Hotel,
  nightlyPrice,
  nightlyRackRate,
  policies,
  redeemable,
  type Stay,
  stayTimes,
} from '../world';
import { placesNear } from '../world/neighbours';
import { type Guest } from '../world/people';
import { ratingText } from '../world/reviews';
import { galleryRecord } from './gallery';
import { distanceText, persuasions, priceMessage } from './hotel';
import { pictureAddress } from './pictures';
import { policyRecord } from './policies';
import { reviewPage } from './reviews';
import { iconList, planRecord, roomRecord } from './room';

/** The content of a hotel's page that the app loads before the price. */
export function propertyRecord(
  request: ApiRequest,
  hotel: Hotel,
  { stay, guest, today }: { stay: Stay; guest?: Guest; today: Date },
) {
  // Found once, because the result fills both `nearBy` and `nearByPlaces`. The text about
  // restaurants also counts its entries, and is missing if there is no such group.
  const places = placesNear(hotel);
  // Only the "Popular" persuasion is used here, as the alert about a recent booking. A hotel with
  // 2 free rooms gets "Filling fast" from `persuasions` and so has no alert, even with a rating of
  // 4.6. Its shortage is told by `availabilityText`, which covers 1 to 3 free rooms.
  const { primaryPersuasion } = persuasions(hotel);
  // Without a guest, `redeemable` receives undefined. The message about credits appears only if
  // the result is above 0.
  const credits = redeemable(guest?.points);
  // Rating and reviews appear or disappear together, so that a hotel without reviews shows no
  // rating that nobody gave.
  const isKnown = hotel.reviewCount > 0;
  // The remainder runs from 0 to 6, but `partners` has entries only for 3, 4 and 5. Hotel 10 gives
  // 3 and has a partner. Hotel 14 gives 0 and has none, although the type promises a string, hence
  // the check before `directLanding`.
  const partner = partners[hotel.id % 7];
  return {
    id: hotel.id,
    propertyId: hotel.id,
    propertyName: hotel.name,
    address: {
      addressLine: `${hotel.street}, ${hotel.locality.name}`,
      locality: hotel.locality.name,
      city: hotel.city.name,
      cityName: hotel.city.name,
      latitude: hotel.position.latitude,
      longitude: hotel.position.longitude,
    },
    checkInTime: stayTimes.checkIn,
    checkOutTime: stayTimes.checkOut,
    description: description(hotel),
    brandCategory: hotel.brand,
    ...(hotel.freeRooms > 0 &&
      hotel.freeRooms <= 3 && {
        availabilityText: `Only ${hotel.freeRooms} ${hotel.freeRooms === 1 ? 'room' : 'rooms'} left`,
      }),
    priceMsg: priceMessage(chooseRooms(hotel, stay.guests).length),
    totalRooms: hotel.freeRooms,
    totalMarkupPrice: nightlyPrice(hotel, stay),
    rackPrice: nightlyRackRate(hotel, stay),
    membersDiscount: hotel.membersDiscount,
    ...(partner && { directLanding: { source: partner } }),
    ...(primaryPersuasion?.propertyTag === 'POPULAR' && {
      alerts: { recentlyBooked: primaryPersuasion.text },
    }),
    ...(credits > 0 && {
      zezeVodode: { points: credits, msg: `Use <b>${credits}</b> credits` },
    }),
    images: galleryRecord(request, hotel),
    ...(hotel.pictureCount > 0 && {
      categoryImages: {
        Main: {
          baseUrl: pictureAddress(request, `hotel/${hotel.id}`),
          images: ['0.svg', '1.svg'].slice(0, hotel.pictureCount),
        },
      },
    }),
    amenities: amenities
      .filter(({ id }) => hotel.amenities.includes(id))
      .map(({ name, icon }) => ({ icon: pictureAddress(request, `icon/${icon}.svg`), text: name })),
    propertyFeatures: policies
      .filter(({ id }) => hotel.policies.includes(id))
      .slice(0, 3)
      .map(({ name }) => ({ name })),
    hotelPolicies: policyRecord(hotel),
    ...(isKnown && {
      rating: hotel.rating,
      ratings: {
        rating: hotel.rating,
        ratingText: ratingText(hotel.rating),
        count: hotel.reviewCount,
      },
      reviews: reviewPage(hotel, today),
    }),
    ...(hotel.videoCount > 0 && { videoReviews: videoReviews(request, hotel, today) }),
    nearBy: { landmark: distanceText(hotel), places },
    nearByPlaces: places,
    ...(places['Restaurants'] && {
      nearByRestaurantText: `${places['Restaurants'].length} places to eat close by`,
    }),
    // Put nothing here that may change with the price, because the app prefers these values to
    // those of a later price.
    roomTypeMeta: Object.fromEntries(
      hotel.roomTypes.map((type) => [
        `room_${type.id}`,
        {
          ...roomRecord(request, hotel, type),
          ratePlans: type.ratePlans.map((plan) => ({
            ...planRecord(plan),
            details: iconList(request, plan.inclusions),
          })),
        },
      ]),
    ),
  };
}

/** Other websites on which some hotels are listed. */
const partners: Record<number, string> = { 3: 'GHA', 4: 'TRIVAGO', 5: 'TA' };

/**
 * The result is HTML, so a change to the text has to keep the tags balanced. The city needs at
 * least one landmark, because the first is named.
 */
function description({ name, locality, city, brand, roomTypes }: Hotel): string {
  return (
    `<p><b>${name}</b> stands in ${locality.name}, a short way from ${city.landmarks[0].name}.</p>` +
    `<p>It has ${roomTypes.length === 1 ? 'one kind of room' : `${roomTypes.length} kinds of rooms`}, ` +
    `a desk that is open day and night, and all that makes a ${brand}.</p>` +
    '<ul><li>Water and tea in every room</li><li>Luggage is kept for free</li></ul>'
  );
}

/**
 * Numbers the videos from 1 in their ids and addresses. The thumbnails take every third picture,
 * so videos 1, 2 and 3 show pictures 1, 4 and 7. Each video is 9 days older than the one before
 * it: 9, 18 and 27 days before `today`.
 */
function videoReviews(request: ApiRequest, { id, videoCount }: Hotel, today: Date) {
  return {
    count: videoCount,
    videos: Array.from({ length: videoCount }, (_, index) => ({
      uuid: `${id}-v${index + 1}`,
      thumbnail: pictureAddress(request, `hotel/${id}/${index * 3 + 1}.svg`),
      videoUrl: `${request.address}/demo/video/${id}/${index + 1}`,
      reviewedOn: dayText(dayAfter(today, -9 * (index + 1))),
    })),
  };
}

import { hash, seededRandom } from '../pictures/random';
import { type Hotel } from './hotels';

export type Review = { id: string; guest: string; stars: number; daysAgo: number; text: string };

// `pair` combines two lists whose lengths have no common factor. So a pair comes again only after
// all other pairs. That is why no guest appears twice, and hardly any text.

// prettier-ignore
const firstNames = [
  'Devansh', 'Kavya', 'Arnav', 'Meher', 'Tanvi', 'Rohan', 'Zoya', 'Nikhil', 'Sara', 'Yash',
  'Ananya', 'Farhan', 'Lakshmi', 'Gaurav', 'Pooja', 'Imran', 'Rhea', 'Vikram', 'Nandini', 'Joseph',
];
const initials = [...'RMPSKVABDGLNCTJHWEFYU'];

/** The verdicts for each number of stars, from one star to five. */
const verdicts = [
  [
    'I would not come again.',
    'Not what we had booked.',
    'I left after one night.',
    'A bad start to a holiday.',
    'Nobody seemed to care.',
  ],
  [
    'We had hoped for more.',
    'It will do when all else is full.',
    'The bed was fine, the rest was not.',
    'Better in the pictures.',
    'Not worth the price of that day.',
  ],
  [
    'A good place for one night.',
    'Clean and simple.',
    'Neither good nor bad.',
    'It was all right for work.',
    'Some things were fine.',
  ],
  [
    'Friendly people and a good bed.',
    'We liked the room a lot.',
    'Good value.',
    'A pleasant stay.',
    'Nearly everything was right.',
  ],
  [
    'The best room of our journey.',
    'Everything worked, everybody smiled.',
    'We will be back in winter.',
    'Just as one hopes.',
    'I would not stay anywhere else here.',
  ],
];

const complaints = [
  'The room was not ready, and nobody could say when it would be.',
  'Loud until late.',
  'Slow lift, slow kitchen, slow answers.',
  'The tea came cold.',
  'Ask for a room to the yard.',
  'Parking is tight.',
  'The shower dripped all night.',
  'Breakfast could start earlier.',
  'The Wi-Fi stopped at our door.',
  'Half of the lamps did not work.',
  'We waited long for towels.',
  'The air conditioning rattled.',
];

const praise = [
  'The breakfast was lovely.',
  'Peaceful, though the market is round the corner.',
  'They kept our luggage until the evening.',
  'We stayed a day longer than planned, had dinner on the terrace twice and were still given a late ' +
    'check-out when the train was delayed.',
  'The desk found us a driver at five in the morning.',
  'Fresh sheets, hot water, strong tea.',
  'Our children did not want to leave.',
  'The view alone is worth it.',
  'Quiet even on a Saturday.',
  'The cook asked what we like.',
  'Everything was spotless.',
  'It is a short walk to all we came for.',
];

const pair = (one: string[], other: string[], turn: number) =>
  `${one[turn % one.length]} ${other[turn % other.length]}`;

/**
 * The reviews of a hotel, the newest first. There are fewer reviews than ratings, because not
 * everybody who rates a hotel writes a text.
 */
export function reviewsOf({ id, rating, reviewCount }: Hotel): Review[] {
  const random = seededRandom(`reviews of ${id}`);
  const start = hash(`guests of ${id}`) % 1000;
  let daysAgo = 0;
  let given = 0;
  return Array.from({ length: Math.ceil(reviewCount * 0.44) }, (_, index) => {
    daysAgo += random.whole(0, 5);
    // If the ratings so far are too low, the next one is usually higher, and the other way round.
    // So the average is close to the hotel's rating.
    const owed = rating * (index + 1) - given;
    const stars = Math.min(5, Math.max(1, Math.round(owed + random.between(-2, 2))));
    given += stars;
    return {
      id: `${id}-${index + 1}`,
      guest: pair(firstNames, initials, start + index),
      stars,
      daysAgo,
      text: pair(verdicts[stars - 1] ?? [], stars > 3 ? praise : complaints, start + index),
    };
  });
}

/** The percentage of reviews for each number of stars. The sum is always 100. */
export function sharesByStars(reviews: Review[]): Record<string, { percentage: number }> {
  const shareBelow = (stars: number) =>
    Math.round((reviews.filter((review) => review.stars < stars).length / reviews.length) * 100);
  return Object.fromEntries(
    [1, 2, 3, 4, 5].map((stars) => [
      stars,
      { percentage: shareBelow(stars + 1) - shareBelow(stars) },
    ]),
  );
}

const keywords = ['breakfast', 'garden', 'staff', 'clean rooms', 'location', 'quiet', 'parking'];

export function praiseOf({ id, rating }: Hotel) {
  const start = hash(`praise ${id}`) % keywords.length;
  return {
    keywords: [...keywords.slice(start), ...keywords.slice(0, start)].slice(0, 4),
    sentences: [
      `${Math.round(rating * 19)}% rated it clean`,
      `${Math.round(rating * 18)}% would come again`,
    ],
  };
}

export function ratingText(rating: number): string {
  if (rating >= 4.5) return 'Excellent';
  if (rating >= 4) return 'Very good';
  return rating >= 3.5 ? 'Good' : 'Fair';
}

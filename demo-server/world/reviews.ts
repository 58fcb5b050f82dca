import { hash, seededRandom } from '../pictures/random';
import { type Hotel } from './hotels';

export type Review = { id: string; guest: string; stars: number; daysAgo: number; text: string };

// prettier-ignore
const names: [string, ...string[]] = [
  'Ishani T', 'Devansh R', 'Kavya M', 'Arnav P', 'Meher S', 'Tanvi K', 'Rohan V', 'Zoya A',
  'Nikhil B', 'Sara D', 'Yash G', 'Ananya L',
];

const keywords = ['breakfast', 'garden', 'staff', 'clean rooms', 'location', 'quiet', 'parking'];

/** By number of stars, from one. */
const opinions: [string, ...string[]][] = [
  ['The room was not ready, and nobody could say when it would be.', 'Loud until late. I left.'],
  ['The bed was fine, the bathroom was not.', 'Slow lift, slow kitchen, slow answers.'],
  [
    'A good place for one night. Ask for a room to the yard.',
    'Clean and simple. The tea came cold.',
  ],
  [
    'Friendly people and a good bed. Parking is a little tight.',
    'We liked the room a lot. Breakfast could start earlier.',
  ],
  [
    'Peaceful, and the breakfast was lovely.',
    'Everything worked, everybody smiled. We stayed a day longer than planned, had dinner on the ' +
      'terrace twice and were still given a late check-out when the train was delayed. We will be ' +
      'back in winter.',
    'The best room of our journey.',
  ],
];

/** Not everybody who gives stars writes a line. The newest come first. */
export function reviewsOf({ id, rating, reviewCount }: Hotel): Review[] {
  const random = seededRandom(`reviews of ${id}`);
  let daysAgo = 0;
  return Array.from({ length: Math.ceil(reviewCount * 0.44) }, (_, index) => {
    daysAgo += random.whole(0, 5);
    const stars = Math.min(5, Math.max(1, Math.round(rating + random.between(-2.4, 1.2))));
    return {
      id: `${id}-${index + 1}`,
      guest: random.pick(names),
      stars,
      daysAgo,
      text: random.pick(opinions[stars - 1] ?? ['Good.']),
    };
  });
}

/** Percent of the reviews by number of stars; together they are 100. */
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

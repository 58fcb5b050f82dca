/**
 * Holds the travel stories of the demo server as plain data, six of them, with no logic of their
 * own.
 */
export type Story = {
  /**
   * Differs between the stories. It need not contain the whole title: "The toy train to the
   * clouds" has the slug "the-toy-train", so do not derive one from the other.
   */
  slug: string;
  title: string;
  author: string;
  /**
   * In lower case, unlike the name in the prose: the story with the city "kesarpur" writes
   * Kesarpur in its text.
   */
  city: string;
  tags: string[];
  text: string;
};

export const stories: Story[] = [
  {
    slug: 'two-days-in-madhuvanta',
    title: 'Two days in Madhuvanta',
    author: 'Ishani Tolani',
    city: 'madhuvanta',
    tags: ['City', 'Food'],
    text: 'Start at Chandan Fort before the sun is high, and end at a table under mango trees.',
  },
  {
    slug: 'the-toy-train',
    title: 'The toy train to the clouds',
    author: 'Arnav Patil',
    city: 'meghshikhar',
    tags: ['Hills'],
    text: 'Sit on the left going up. The tea at the third halt is worth getting off for.',
  },
  {
    slug: 'shell-bay-in-the-rain',
    title: 'Shell Bay in the rain',
    author: 'Meher Sodhi',
    city: 'nilambari',
    tags: ['Sea'],
    text: 'In July the beach belongs to fishermen, dogs and you.',
  },
  {
    slug: 'a-stepwell-and-a-spice-market',
    title: 'A stepwell and a spice market',
    author: 'Kavya Menon',
    city: 'kesarpur',
    tags: ['City'],
    text: 'Kesarpur smells of saffron until noon, and of frying after.',
  },
  {
    slug: 'trams-and-old-books',
    title: 'Trams and old books',
    author: 'Nikhil Bose',
    city: 'padmavihar',
    tags: ['City', 'Books'],
    text: 'Line 5 is slow enough to read a chapter between two stops.',
  },
  {
    slug: 'bridge-at-first-light',
    title: 'The bridge at first light',
    author: 'Zoya Ansari',
    city: 'shantivan',
    tags: ['Hills'],
    text: 'At six the Hanging Bridge is empty, and the river is the only one awake.',
  },
];

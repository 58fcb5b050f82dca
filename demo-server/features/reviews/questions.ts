type Category = { name: string; subHeading: string; subcategories: string[] };

const complaints: Category[] = [
  {
    name: 'Room',
    subHeading: 'What about the room?',
    subcategories: ['Not clean', 'Too loud', 'Something was broken'],
  },
  {
    name: 'People',
    subHeading: 'What about the people?',
    subcategories: ['Slow', 'Unfriendly', 'Nobody was there'],
  },
  {
    name: 'Food',
    subHeading: 'What about the food?',
    subcategories: ['Cold', 'Little choice', 'Late'],
  },
];

const praise: Category[] = [
  {
    name: 'Room',
    subHeading: 'What did you like about the room?',
    subcategories: ['Spotless', 'Quiet', 'A good bed'],
  },
  {
    name: 'People',
    subHeading: 'What did you like about the people?',
    subcategories: ['Quick', 'Warm', 'Helpful'],
  },
];

/** The id of an answer starts with the id of its category: 21 is the first answer of category 2. */
const toRecords = (categories: Category[], offset: number) =>
  categories.map(({ name, subHeading, subcategories }, index) => ({
    id: offset + index + 1,
    name,
    subHeading,
    subcategories: subcategories.map((answer, place) => ({
      id: (offset + index + 1) * 10 + place + 1,
      name: answer,
    })),
  }));

/** The questions for each number of stars. With three stars, the guest is only asked for a text. */
export const questions = {
  1: {
    value: 'Poor',
    text: 'What went wrong?',
    reviewCategories: toRecords(complaints, 0),
  },
  2: {
    value: 'Fair',
    text: 'What can we do better?',
    reviewCategories: toRecords(complaints, 0),
  },
  3: { value: 'Good', text: 'What was missing?' },
  4: { value: 'Very good', text: 'What did you like?', reviewCategories: toRecords(praise, 10) },
  5: { value: 'Excellent', text: 'What did you love?', reviewCategories: toRecords(praise, 10) },
};

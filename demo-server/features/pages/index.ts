/*
 * Serves fixed texts as web pages, with one route for each entry of the table. The key of an entry
 * is its full path, so a new entry is all that a new page needs. The routes need neither a session
 * nor the state of the server, so a reset does not change what they answer.
 */
import { page } from '../../http/reply';
import { get } from '../../http/router';
import { type Feature } from '../feature';

/** The pages of the chain's website that the app opens in its web view. */
const texts: Record<string, { title: string; sections: [heading: string, text: string][] }> = {
  '/faqs': {
    title: 'Questions and answers',
    sections: [
      ['When can I check in?', 'From 12 noon. Earlier when a room is ready: please ask the hotel.'],
      ['Which cards are accepted at the desk?', 'Any photo card of the government, one a guest.'],
      ['Is breakfast included?', 'It is when your room says so in the booking.'],
    ],
  },
  '/faqs/refer-earn': {
    title: 'Refer and earn',
    sections: [
      ['How does it work?', 'Share your code. You both get credits when your friend signs up.'],
      [
        'When do credits arrive?',
        'At once when a friend signs up, and after that friend’s first stay.',
      ],
    ],
  },
  '/faqs/orvane': {
    title: 'Membership',
    sections: [
      ['How do I move up?', 'With stays and credits, counted over twelve months.'],
      ['Can I lose my tier?', 'It is reviewed once a year, on the day that your profile names.'],
    ],
  },
  '/terms-conditions': {
    title: 'Terms and conditions',
    sections: [
      ['Your booking', 'It is made with the hotel that you chose, for the guests that you named.'],
      ['Prices', 'They are for one night and do not hold tax unless it is said.'],
    ],
  },
  '/privacy-policy': {
    title: 'Privacy',
    sections: [
      ['What we keep', 'Your name, your number and your stays.'],
      ['Who sees it', 'The hotel that you booked, and nobody else.'],
    ],
  },
  '/cancellation-refunds-policy': {
    title: 'Cancellation and refunds',
    sections: [
      ['Until you check in', 'You get everything back.'],
      ['Later', 'The first night is charged.'],
    ],
  },
};

/**
 * Each section becomes a heading and a paragraph, in the order of the table: the two sections of
 * `/privacy-policy` give two `h2` and two `p` elements, joined by line breaks. The texts go into
 * the HTML as they are, so a `<` or `&` in them has to be written as an entity. The HTML is put
 * together when a page is requested, not when the routes are created.
 */
export const pages: Feature = () =>
  Object.entries(texts).map(([path, { title, sections }]) =>
    get(path, () =>
      page(
        title,
        sections.map(([heading, text]) => `<h2>${heading}</h2>\n<p>${text}</p>`).join('\n'),
      ),
    ),
  );

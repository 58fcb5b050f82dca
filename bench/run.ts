import { openBrowser } from '../e2e/browser';
import { folders, inTurn, type PerApp, visit } from './apps';
import { openPages, scrollHotel, visitHotels } from './hotel';
import { isStrict, judge } from './judge';
import { scrollRows } from './list';
import { firstScreen, initialScript } from './start';
import { typeLetters } from './typing';

// Measures what guests do most: start the app, type the name of a place, and scroll through hotels.

interface Comparison {
  unit: string;
  /** The guest app may have at most this multiple of the one-screen app's value. */
  goal: number;
  isTime: boolean;
}

function compare(name: string, found: PerApp<number[]>, { unit, ...rest }: Comparison) {
  const plain = median(found['one screen']);
  const ours = median(found['guest app']);
  const details = `(one screen ${Math.round(plain)} ${unit}, guest app ${Math.round(ours)} ${unit})`;
  judge({ name, value: ours / plain, details, ...rest });
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? NaN;

const mapApps = <From, To>(found: PerApp<From>, change: (value: From) => To): PerApp<To> => ({
  'one screen': change(found['one screen']),
  'guest app': change(found['guest app']),
});

async function run() {
  const scripts = mapApps(folders, (folder) => [initialScript(folder) / 1000]);
  compare('script before the first screen', scripts, {
    unit: 'kB gzip',
    goal: 1.25,
    isTime: false,
  });

  const browser = await openBrowser();
  const time = { unit: 'ms', isTime: true };

  const starts = await inTurn(browser, { rounds: 7 }, firstScreen);
  compare('first screen usable', starts, { ...time, goal: 1.25 });
  const slowStarts = await inTurn(browser, { rounds: 3, isLineSlow: true }, firstScreen);
  compare('first screen usable on a slow line', slowStarts, { ...time, goal: 1.25 });

  const letters = await inTurn(browser, { rounds: 3 }, typeLetters);
  compare(
    'typed letter',
    mapApps(letters, (rounds) => rounds.flat()),
    { ...time, goal: 1.5 },
  );

  const lists = await inTurn(browser, { rounds: 1 }, scrollRows);
  const tasks = mapApps(lists, (rounds) => rounds.map(({ longTask }) => longTask));
  // This goal is higher than the others, because a hotel's card contains much more than a row of
  // the one-screen app. No simple change made the card faster.
  compare('fifth-longest task while 500 rows pass', tasks, { ...time, goal: 2.5 });
  const hotels = Math.max(...lists['guest app'].map(({ mostRows }) => mostRows));
  judge({ name: 'hotels in the page at a time', value: hotels, goal: 12, isTime: false });

  const pages = [];
  for (let round = 0; round < 5; round += 1) {
    pages.push(await visit(browser, 'guest app', false, openPages));
  }
  const [results, hotel] = [
    median(pages.map((page) => page.results)),
    median(pages.map((page) => page.hotel)),
  ];
  judge({
    name: 'page of a hotel, as a multiple of the results',
    value: hotel / results,
    goal: 1.25,
    isTime: true,
    details: `(results ${Math.round(results)} ms, hotel ${Math.round(hotel)} ms)`,
  });
  const [listTask = 0] = tasks['guest app'];
  const hotelTask = await visit(browser, 'guest app', false, scrollHotel);
  judge({
    name: 'fifth-longest task while a hotel is scrolled, as a multiple of the results',
    value: hotelTask / listTask,
    goal: 1,
    isTime: true,
    details: `(results ${Math.round(listTask)} ms, hotel ${Math.round(hotelTask)} ms)`,
  });
  judge({
    name: 'memory after 30 hotels, as a multiple of before',
    value: await visit(browser, 'guest app', false, visitHotels),
    goal: 1.1,
    isTime: false,
  });

  await browser.close();
  if (!isStrict) console.log('Slow times fail nothing, except with "npm run bench -- --strict".');
}

void run();

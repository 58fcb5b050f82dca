import { AnalyticsEventsStack } from '@tarvilo/base';
import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps } from 'react';
import { dataFetchingSucceeded, homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import {
  awaitPlace,
  searchReducer,
  updateSearchCardData,
  updateSearchData,
} from '#/state/search/slice';
import { SearchCalenderModalType } from '#/state/search/types';
import { openStore } from '#test/store';
import { SearchCard } from './SearchCard';

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true, now: new Date('2026-03-17T01:30+05:30') });
  jest.spyOn(console, 'log').mockReturnValue();
});

type CardProps = Partial<ComponentProps<typeof SearchCard>>;

function openCard(props?: CardProps) {
  const callBack = jest.fn();
  const { store, actions, draw } = openStore({ homeReducer, profileReducer, searchReducer });
  store.dispatch(updateSearchCardData({ checkIn: '2026-03-17', checkOut: '2026-03-18' }));
  const card = (changed?: CardProps) => <SearchCard callBack={callBack} {...props} {...changed} />;
  return {
    draw: () => draw(card()),
    redraw: (changed: CardProps) => screen.rerender(card(changed)),
    store,
    getSearches: () => actions.filter(updateSearchData.match).map(({ payload }) => payload),
    callBack,
    getCard: () => store.getState().searchReducer.searchCardData,
  };
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('after midnight, last night can still be booked', () => {
  const { draw, store, getCard } = openCard();
  store.dispatch(dataFetchingSucceeded({ graceBookingHour: 6 }));
  draw();
  press(/^Check in/);
  screen.getByText(/^Late night check-in available for/);
  expect(screen.getAllByTestId(/image-moon-day$/)).toHaveLength(1);

  press('Monday, 16 March 2026');
  expect(screen.getByRole('button', { name: 'Apply dates' })).toBeDisabled();
  press('Thursday, 19 March 2026');
  screen.getByText('3 nights');
  press('Apply dates');

  expect(getCard()).toMatchObject({
    checkIn: '2026-03-16',
    checkOut: '2026-03-19',
    displayCheckIn: 'Mon, 16 Mar',
    displayCheckOut: 'Thu, 19 Mar',
  });
  expect(screen.queryByText('Apply dates')).toBeNull();
});

test('without grace hours, last night can no longer be booked', () => {
  openCard({ selectedModal: SearchCalenderModalType.CHECK_OUT }).draw();
  expect(screen.getByRole('button', { name: 'Monday, 16 March 2026' })).toBeDisabled();
  expect(screen.getByRole('button', { name: /^Check-out/ })).toBeSelected();
});

test('the number of guests changes only when the guest confirms it', async () => {
  const { draw, redraw, getCard } = openCard();
  draw();
  redraw({ selectedModal: SearchCalenderModalType.GUEST });
  fireEvent.press(await screen.findByRole('button', { name: '15 Guests' }));
  expect(getCard().guests).toBeNull();
  press('Select guests');
  expect(getCard().guests).toBe(15);
});

test.each([
  ['without a place', '', {}, { isSent: false, isWarned: true }],
  ['with a place', 'Madhuvanta', {}, { isSent: true, isWarned: false }],
  [
    'if the card has no place field',
    '',
    { showCitySearch: false },
    { isSent: true, isWarned: false },
  ],
])('pressing the button %s', (_, cardSearchTitle, props, { isSent, isWarned }) => {
  const { draw, store, getSearches, callBack } = openCard(props);
  store.dispatch(updateSearchCardData({ cardSearchTitle }));
  draw();
  press('Update');
  expect(getSearches()).toHaveLength(Number(isSent));
  expect(callBack).toHaveBeenCalledTimes(Number(isSent));
  expect(!!screen.queryByTestId(/icon-warning$/)).toBe(isWarned);
});

test('while the place is being looked up, a press is reported but searches nothing', () => {
  const { draw, store, getSearches } = openCard({ showCitySearch: false });
  store.dispatch(awaitPlace('Old Fort'));
  draw();
  press('Update');
  expect(getSearches()).toEqual([]);
  expect(AnalyticsEventsStack.getEvents().at(-1)).toMatchObject({
    eventAttributes: { label: '|2026-03-17:2026-03-18|guest', action: 'Update CTA Clicked' },
  });
});

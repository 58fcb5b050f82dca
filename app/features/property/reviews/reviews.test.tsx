/*
 * Tests the reviews page with a real store and a fake network that cuts a given number of reviews
 * into pages of six. They cover paging, a change of hotel, failures of the first page, a later
 * page and the videos, and reviews that appear on two pages. Most go through openReviews, which
 * records the requests, the toasts and the calls to go back; the last one runs the reducer alone.
 */
import { NetworkLayer, Toast } from '@tarvilo/base';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '#/core/navigation';
import { appReducer } from '#/state/app/slice';
import { getPDPDataSuccess, pdpReducer } from '#/state/property/slice';
import { type PropertyDetailsData, type PropertyReviews } from '#/state/property/types';
import { openStore } from '#test/store';
import { GuestReviewsScreen } from '..';
import { ReviewList } from './ReviewList';
import { getReviewsDataSuccess, reviewsSlice, updateReviewsData } from './slice';

const videos = [1, 2].map((uuid) => ({
  uuid: `v${uuid}`,
  thumbnail: '',
  videoUrl: `https://videos.example.in/${uuid}`,
  reviewedOn: '2026-06-02',
}));

/** Opens the reviews page of a hotel with `count` reviews. Pages after `reach` fail to load. */
function openReviews(
  count: number,
  { reach = 9, ...hotel }: PropertyDetailsData & { reach?: number } = {},
) {
  // Collects the address of each request in order, failed ones included, because it is filled
  // before the error is thrown.
  const asked: string[] = [];
  jest.spyOn(NetworkLayer, 'get').mockImplementation(async ({ service }) => {
    const page = Number(/pageNo=(\d+)/.exec(service)?.[1]);
    asked.push(service);
    if (page > reach) throw new Error('Lost');
    // The number of reviews on this page, held between 0 and 6. With 14 reviews, page 3 has 14 -
    // 12 = 2, and page 4 would have -4, which becomes 0.
    const left = Math.min(Math.max(count - (page - 1) * 6, 0), 6);
    const reviewsDetail = Array.from({ length: left }, (_, index) => ({
      uuid: `${page}-${index}`,
      userName: `Guest ${(page - 1) * 6 + index + 1}`,
      rating: 4.6,
      reviewed_on: '2026-06-02',
      body: '',
    }));
    const reviews: PropertyReviews = {
      count,
      filters: {},
      filtersText: [],
      reviewKeywords: [],
      reviewsDetail,
    };
    return { data: reviews } as never;
  });
  // The mocks are reset because a spy may still hold calls from an earlier test, and the tests
  // count calls exactly.
  const leave = jest.spyOn(NavigationService, 'goBack').mockReset();
  const told = jest.spyOn(Toast, 'show').mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
  const app = openStore({ appReducer, pdpReducer });
  app.store.dispatch(getPDPDataSuccess({ id: 7, ...hotel }));
  // The video tab is asked for even in tests without videos. Those tests then find the review
  // list, so they also rely on the page opening a tab that exists.
  app.drawScreen('GuestReviewsScreen', GuestReviewsScreen, { showVideoTab: true });
  return { ...app, asked, leave, told };
}

/**
 * The list's props show the local state and its callback, so the tests can ask for a page without
 * simulating a scroll.
 */
const list = () => screen.UNSAFE_getByType(ReviewList);
const rows = () => list().props.state.reviewsDetail.length;
const hasMore = () => list().props.state.hasMoreData;

// Each row gives the number of reviews and the requests expected. The first two pages are loaded
// without scrolling, so even 4 reviews take 2 requests. For 12, both pages are full, and an empty
// third one is needed to learn that the end is reached.
test.each([
  [4, 2],
  [12, 3],
  [14, 3],
])('%i reviews load page by page', async (count, pages) => {
  const { asked } = openReviews(count);
  await waitFor(() => expect(rows()).toBe(Math.min(count, 12)));
  // Stands in for scrolling to the end. With 4 reviews there is nothing more to ask for, so this
  // step is skipped.
  if (hasMore()) act(() => list().props.askForPage());
  await waitFor(() => expect(asked).toHaveLength(pages));
  await waitFor(() => expect(rows()).toBe(count));
  expect(hasMore()).toBe(false);
  expect(asked[0]).toBe('mapi/android/main/getReviews?limit=6&propertyId=7&pageNo=1');
});

test('if the hotel changes, its own reviews are loaded', async () => {
  const { asked, store } = openReviews(4);
  await waitFor(() => expect(rows()).toBe(4));
  act(() => void store.dispatch(getPDPDataSuccess({ id: 8 })));
  await waitFor(() => expect(asked.at(-1)).toContain('propertyId=8'));
});

test('if the first page fails to load, the app goes back once', async () => {
  const { asked, leave, told } = openReviews(20, { reach: 0 });
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
  expect(told.mock.calls).toEqual([['Something went wrong', true]]);
  // The second page is not requested after the first has failed.
  expect(asked).toHaveLength(1);
});

test('if the second page fails to load, the first one stays and the guest can try again', async () => {
  const { asked, leave } = openReviews(20, { reach: 1 });
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(asked).toHaveLength(3));
  // The new try must ask for the same page again. Skipping to the next one would leave a gap in
  // the list.
  expect(asked[2]).toBe(asked[1]);
  expect(rows()).toBe(6);
  expect(leave).not.toHaveBeenCalled();
});

test('if several videos fail, the app goes back once', async () => {
  // With 0 reviews and 2 videos, the video tab is the one with content, and both videos are within
  // the first two that the list draws.
  const { leave, told } = openReviews(0, { videoReviews: { count: 2, videos } });
  const frames = await waitFor(() => {
    const found = screen.UNSAFE_getAllByType('WebView' as never);
    expect(found).toHaveLength(2);
    return found;
  });
  // Both pages report an error, but the toast and the step back may happen just once.
  frames.forEach((frame) => fireEvent(frame, 'error'));
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
  expect(told).toHaveBeenCalledTimes(1);
});

test('a review that has moved to the next page is shown only once', () => {
  // Builds a page with nothing but the ids, which is all the reducer needs to recognise a repeated
  // review.
  const page = (...ids: string[]) =>
    ({ reviewsDetail: ids.map((uuid) => ({ uuid })) }) as PropertyReviews;
  const first = getReviewsDataSuccess(page('a', 'b'));
  // Runs both actions through the reducer in order, from its initial state. The second page
  // repeats "b", as happens when a new review pushes the others down between two requests; the
  // result keeps the first "b" and adds "c".
  const { reviewsDetail } = [first, updateReviewsData(page('b', 'c'))].reduce(
    reviewsSlice.reducer,
    reviewsSlice.getInitialState(),
  );
  expect(reviewsDetail.map(({ uuid }) => uuid)).toEqual(['a', 'b', 'c']);
});

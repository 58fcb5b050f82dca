import { type Client, startClient } from '../../testing/client';

const v1 = '/consumer/v1/android';

let client: Client;
beforeEach(async () => {
  client = await startClient();
});
afterEach(() => client.close());

const get = async (path: string, query = {}) => (await client.get(`${v1}/${path}`, query)).body;
const profile = async () => (await get('user/detail')).data;

test('the profile shows what the guest has changed', async () => {
  await client.signIn();
  const details = { fullName: 'Ishani Rao', firstName: 'Ishani', lastName: 'Rao', gender: null };
  expect((await client.post(`${v1}/user/detail/update`, details)).status).toBe(200);
  expect(await profile()).toMatchObject({
    lastName: 'Rao',
    gender: null,
    nativeCity: 'Madhuvanta',
  });

  for (const wrong of [{ email: 'nobody' }, { gender: 'robot' }, { firstName: ' ' }]) {
    const answer = await client.post(`${v1}/user/detail/update`, { ...details, ...wrong });
    expect(answer.status).toBe(400);
  }
  await get('whatsapp/user/optin');
  expect((await profile()).whatsAppStatus.optIn).toBe(true);
});

test('a deleted account is gone, and its phone number can join again', async () => {
  await client.signIn();
  const gone = await client.remove(`${v1}/user/account/delete`);
  expect([gone.status, (await client.get(`${v1}/user/detail`)).status]).toEqual([200, 401]);
  expect(await client.signIn()).toMatchObject({
    isNewUser: true,
    totalPoints: 1500,
    firstName: '',
  });
});

test('friends can join with the code that a guest has chosen, each of them once', async () => {
  await client.signIn();
  const check = async (code: string) =>
    (await get('referral/code/personalize/check', { code })).message;
  expect([await check('DEVA07'), await check('abc'), await check('a&b#c')]).toEqual([
    'DEVA07 is taken.',
    '6 to 8 letters, please.',
    'Letters and digits only, please.',
  ]);
  await get('referral/code/personalize/create', { code: 'ishani' });
  expect((await get('referral/summary')).data).toMatchObject({
    referralCode: 'ISHANI',
    isCodePersonalized: true,
  });

  await client.signIn('9812345670');
  const invitation = (await get('referral/invite/details', { code: 'ISHANI' })).data;
  const accept = async () =>
    (await get('referral/create', { code: invitation.referralCode })).data.showWelcomeScreen;
  expect([await accept(), await accept()]).toEqual([true, false]);
  expect((await profile()).totalPoints).toBe(1600);
});

test('a scratched card stays scratched, and adds its credits once', async () => {
  await client.signIn();
  const scratch = (transactionId: string) => get('referral/scratchcard/realize', { transactionId });
  expect((await scratch('sc-1')).data.scratchCard).toMatchObject({ isScratched: true, value: 75 });
  await scratch('sc-1');
  expect((await profile()).totalPoints).toBe(1325);
  expect((await scratch('sc-4')).message).toBe('This card has expired.');

  const { scratchCards } = (await get('referral/scratchcard/list', { page: 1, limit: 10 })).data;
  expect(scratchCards.map((card: { isScratched: boolean }) => card.isScratched)).toEqual([
    ...[false, false, false],
    ...[true, true, true, true],
  ]);
});

test.each(['user/profile/landing', 'referral/landing', 'referral/level/details'])(
  'guests without an account can read %s',
  async (path) => {
    expect((await client.get(`${v1}/${path}`, { levelId: 2 })).status).toBe(200);
  },
);

test.each([
  'user/detail',
  'user/wallet/transactions/ALL',
  'user/traveller',
  'user/gstin',
  'user/booking/details',
  'referral/summary',
  'referral/level/tracking',
  'referral/rewards',
  'referral/scratchcard/list',
])('%s is only for signed-in guests', async (path) => {
  expect((await client.get(`${v1}/${path}`)).status).toBe(401);
});

import { type Client, startClient } from '../../testing/client';

const v1 = '/consumer/v1/android/user';
const phone = { countryCode: '+91', isoCode: 'IN', mobile: '9812345670' };

let client: Client;
let lines: string[];
let minutesLater: number;

beforeEach(async () => {
  lines = [];
  minutesLater = 0;
  client = await startClient({
    log: (line) => lines.push(line),
    now: () => new Date(Date.UTC(2026, 7, 1, 12, minutesLater)),
  });
});
afterEach(() => client.close());

const lastCode = () => lines.at(-1)?.match(/\d{6}$/)?.[0] ?? 'none';
const wrongCode = () => (lastCode() === '111111' ? '222222' : '111111');
const askForCode = (details = {}) =>
  client.post(`${v1}/login`, { ...phone, firstName: '', lastName: '', ...details });
const validate = (otp: string, details = {}) =>
  client.post(`${v1}/validateOtp`, { ...phone, otp, ...details });

test('a new guest signs in with the password from the console, and signs out', async () => {
  const asked = await askForCode({ firstName: 'Rohan', lastName: 'Veldi' });
  expect(JSON.stringify(asked.body)).not.toContain(lastCode());

  const signedIn = await validate(lastCode(), { referralCode: 'ISHA12' });
  expect(signedIn.headers.get('set-cookie')).toMatch(/; Path=\/; HttpOnly; SameSite=Lax$/);
  expect(signedIn.body.data).toMatchObject({
    isNewUser: true,
    isProfileComplete: true,
    showWelcomeScreen: true,
    zezeVodode: 1600,
  });
  const profile = await client.get(`${v1}/detail`);
  expect(profile.body.data).toMatchObject({ firstName: 'Rohan', mobile: phone.mobile });

  await client.get(`${v1}/logout`);
  expect((await client.get(`${v1}/detail`)).status).toBe(401);
});

test.each<[string, () => Promise<string>]>([
  ['is wrong', async () => wrongCode()],
  [
    'has expired',
    async () => {
      minutesLater = 11;
      return lastCode();
    },
  ],
  [
    'was used before',
    async () => {
      await validate(lastCode());
      return lastCode();
    },
  ],
  [
    'was replaced by a newer one',
    async () => {
      const older = lastCode();
      do await client.post(`${v1}/resendOtp`, phone);
      while (lastCode() === older);
      return older;
    },
  ],
  [
    'comes after five wrong ones',
    async () => {
      for (let tries = 0; tries < 5; tries += 1) await validate(wrongCode());
      return lastCode();
    },
  ],
])('refuses a code that %s', async (_, prepare) => {
  await askForCode();
  const refused = await validate(await prepare());
  expect(refused.status).toBe(400);
  expect(refused.body.message).toContain('OTP');
});

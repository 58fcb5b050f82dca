import { LoginAPI } from '#/core/sign-in/api';
import { callDemoServer } from '#test/demoServer';
import { GstInAPI } from './api';

const { lastPassword } = callDemoServer();

test('a company that is edited stays one', async () => {
  const phone = { countryCode: '+91', isoCode: 'IN', mobile: '9000000001' };
  await LoginAPI.userLogin({ ...phone, firstName: '', lastName: '', referralCode: '' });
  const consent = { whatsAppOptIn: false, cleverTapId: '', isPushProfile: true };
  await LoginAPI.validateOTP({ ...phone, ...consent, otp: lastPassword() });

  const load = async () => (await GstInAPI.fetchGstInData(1, 10)).data.gstinList;
  const [first, ...others] = await load();
  const edited = { ...first!, companyName: 'Kesar Silks' };
  await GstInAPI.editGstIn(edited);
  expect(await load()).toEqual([edited, ...others]);
});

import { NetworkLayer } from '@tarvilo/base';
import { Api } from './api';

const invitation = { name: 'Isha', referralCode: 'ISHA12', discount: '500', details: null };
const read = { ...invitation, discount: 500, detailsTitle: '', details: [] };

test.each([
  ['is read without its details', {}, read],
  ['does not hold without a friend', { name: null }, undefined],
  ['does not hold without a code', { referralCode: '' }, undefined],
  ['does not hold without a discount', { discount: null }, undefined],
])('an invitation %s', async (_, damage, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(NetworkLayer, 'get').mockResolvedValue({ data: { ...invitation, ...damage } });
  const answer = await Api.fetchInviteDetails('ISHA12').catch(() => undefined);
  expect(answer?.data).toEqual(expected);
});

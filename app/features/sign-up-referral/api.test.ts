/*
 * Checks which incomplete invitations `Api.fetchInviteDetails` accepts and which it rejects.
 */
import { NetworkLayer } from '@tarvilo/base';
import { Api } from './api';

const invitation = { name: 'Isha', referralCode: 'ISHA12', discount: '500', details: null };
/**
 * The string '500' is read as the number 500, and missing details become empty values.
 */
const read = { ...invitation, discount: 500, detailsTitle: '', details: [] };

test.each([
  ['is valid without its details', {}, read],
  ['is invalid without a friend', { name: null }, undefined],
  ['is invalid without a code', { referralCode: '' }, undefined],
  ['is invalid without a discount', { discount: null }, undefined],
])('an invitation %s', async (_, damage, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(NetworkLayer, 'get').mockResolvedValue({ data: { ...invitation, ...damage } });
  // A rejection becomes `undefined`, so valid and invalid rows share one comparison.
  const answer = await Api.fetchInviteDetails('ISHA12').catch(() => undefined);
  expect(answer?.data).toEqual(expected);
});

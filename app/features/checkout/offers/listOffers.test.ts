import { listOffers } from './listOffers';

test('adds the coupons of the hotel’s price to their categories, without duplicates', () => {
  const offer = (code: string, category: string) => ({ code, category });
  const best = { A10: offer('A10', 'Best'), B20: offer('B20', 'Best') };
  const applied = { ...best.A10, couponApplied: true };
  const deal = offer('DEAL', 'Deals');
  const list = listOffers({ Best: { title: 'Best offers', subTitle: 'One each', coupons: best } }, [
    applied,
    deal,
    { code: '' },
    undefined,
  ]);
  expect(Object.entries(list)).toEqual([
    [
      'Best offers',
      [
        { ...applied, categorySubTitle: 'One each' },
        { ...best.B20, categorySubTitle: 'One each' },
      ],
    ],
    ['Deals', [deal]],
  ]);
});

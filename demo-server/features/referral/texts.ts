import { type ApiRequest } from '../../http/request';
import { pictureAddress } from '../../records/pictures';

/** What the page says to everybody, signed in or not. */
export const landingTexts = (request: ApiRequest) => ({
  banner: {
    image: pictureAddress(request, 'banner/refer.svg'),
    title: 'Refer friends',
    subTitle: 'Both of you earn',
    rewardTitle: 'Win a trip',
  },
  content: {
    title: 'How credits work',
    details: ['Use up to 300 on any stay', 'They are good for 90 days'],
  },
  steps: {
    title: 'How it works',
    subTitle: 'Three steps',
    details: [
      {
        title: 'Share',
        subTitle: 'Send your code to friends',
        image: pictureAddress(request, 'icon/guests.svg'),
      },
      {
        title: 'They sign up',
        subTitle: 'Both of you get 100 credits',
        image: pictureAddress(request, 'icon/tick.svg'),
      },
      {
        title: 'They stay',
        subTitle: 'You get 200 more',
        image: pictureAddress(request, 'icon/bed.svg'),
      },
    ],
  },
});

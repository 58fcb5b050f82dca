import { type ApiRequest } from '../../http/request';
import { pictureAddress } from '../../records/pictures';
import { creditRules } from '../../world';

/** The texts of the page that are the same for everybody. */
export const landingTexts = (request: ApiRequest) => ({
  banner: {
    image: pictureAddress(request, 'head/refer.svg'),
    title: 'Refer friends',
    subTitle: 'Both of you earn',
    rewardTitle: 'Win a trip',
  },
  content: {
    title: 'How credits work',
    details: [
      `Use up to ${creditRules.mostPerBooking} on any stay`,
      `They are good for ${creditRules.lifetime} days`,
    ],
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
        subTitle: `Both of you get ${creditRules.invitation} credits`,
        image: pictureAddress(request, 'icon/tick.svg'),
      },
      {
        title: 'They stay',
        subTitle: `You get ${creditRules.firstStay} more`,
        image: pictureAddress(request, 'icon/bed.svg'),
      },
    ],
  },
});

import { demand, pageOf } from '../../http/fields';
import { ApiError, data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, getOnce, post, v1 } from '../../http/router';
import { pictureAddress } from '../../records/pictures';
import { creditRules, dayAfter, dayText } from '../../world';
import { type Guest, ishani } from '../../world/people';
import { friends, levels, rewards } from '../../world/referral';
import { type Feature } from '../feature';
import { landingTexts } from './texts';

export const referral: Feature = ({ guests, sessions, referrals, now }) => {
  /** The first guest has invited many friends. All other guests have invited nobody yet. */
  const friendsOf = (guest?: Guest) => (guest?.userId === ishani ? friends : []);
  const rewardsOf = ({ userId }: Guest) => (userId === ishani ? rewards : []);

  /**
   * A guest unlocks a level by completing the level before it. Without a session, all levels are
   * locked.
   */
  const levelsFor = (guest: Guest | undefined) => {
    let isNextOpen = guest !== undefined;
    return levels.map(({ pointsSummary, ...level }) => {
      const referred = friendsOf(guest).filter(({ levelId }) => levelId === level.levelId).length;
      const missing = level.referrableUsersCount - referred;
      const isUnlocked = isNextOpen;
      isNextOpen &&= missing === 0;
      return {
        ...level,
        ...(referred > 0 && { pointsSummary }),
        isUnlocked,
        isCompleted: missing === 0,
        isCurrentLevel: isUnlocked && missing > 0,
        referredUsersCount: referred,
        targetSummary: missing === 0 ? 'All friends are here' : `${missing} friends to go`,
      };
    });
  };

  const summary = (guest: Guest, { address }: ApiRequest) => ({
    referralCode: guest.referralCode,
    socialSharingContent: {
      default: {
        title: 'Stay with me',
        body: `Use ${guest.referralCode} for ${creditRules.invitation} credits: ${address}/invite/${guest.referralCode}`,
      },
    },
    points: rewardsOf(guest).reduce(
      (sum, { value }) => sum + (typeof value === 'number' ? value : 0),
      0,
    ),
    signUps: friendsOf(guest).filter(({ isSignedUp }) => isSignedUp).length,
    rewards: rewardsOf(guest).length,
    isCodePersonalized: guest.hasOwnCode,
  });

  const freeCode = (request: ApiRequest): string => {
    const guest = sessions.require(request);
    const code = (request.query.get('code') ?? '').toUpperCase();
    if (!/^[A-Z0-9]+$/.test(code)) throw new ApiError(400, 'Letters and digits only, please.');
    if (code.length < 6 || code.length > 8) throw new ApiError(400, '6 to 8 letters, please.');
    const owner = guests.withReferralCode(code);
    if (owner && owner !== guest) throw new ApiError(400, `${code} is taken.`);
    return code;
  };

  return [
    get(v1('referral/landing'), (request) => {
      const guest = sessions.find(request);
      return data({
        ...landingTexts(request),
        levels: levelsFor(guest),
        signupPoints: creditRules.invitation,
        ...(guest && { userSummary: summary(guest, request) }),
      });
    }),

    get(v1('referral/summary'), (request) => data(summary(sessions.require(request), request))),

    get(v1('referral/level/details'), (request) => {
      const id = request.query.get('levelId');
      const level = levelsFor(sessions.find(request)).find((one) => String(one.levelId) === id);
      if (!level) throw new ApiError(404, 'There is no such level.');
      return data({
        name: level.name,
        isUnlocked: level.isUnlocked,
        reward: {
          title: 'What you get',
          details: [
            { image: pictureAddress(request, 'icon/card.svg'), title: level.rewardSummary },
            {
              image: pictureAddress(request, 'icon/guests.svg'),
              title: `${creditRules.invitation} credits a friend`,
            },
          ],
        },
        upgrade: {
          title: 'How to get there',
          details: level.description.map((title) => ({ title })),
        },
      });
    }),

    get(v1('referral/level/tracking'), (request) => {
      const level = request.query.get('levelId');
      const all = friendsOf(sessions.require(request)).filter(
        ({ levelId }) => !level || String(levelId) === level,
      );
      return data({ activities: pageOf(request, all), totalCount: all.length });
    }),

    get(v1('referral/rewards'), (request) => {
      const all = rewardsOf(sessions.require(request));
      return data({
        rewards: pageOf(request, all).map(({ icon, daysAgo, ...reward }) => ({
          ...reward,
          image: pictureAddress(request, `icon/${icon}.svg`),
          rewardDate: dayText(dayAfter(now(), -daysAgo)),
          ...(daysAgo < creditRules.lifetime && {
            expiryDate: dayText(dayAfter(now(), creditRules.lifetime - daysAgo)),
          }),
        })),
        totalCount: all.length,
      });
    }),

    get(v1('referral/remind'), (request) => {
      const id = request.query.get('referralId');
      const friend = friendsOf(sessions.require(request)).find(
        ({ referralId }) => referralId === id,
      );
      if (!friend) throw new ApiError(404, 'There is no such friend.');
      return data(null, `${friend.name} was reminded`);
    }),

    post(v1('referral/event/share'), (request) => {
      demand(request, 'cleverTapId');
      sessions.require(request);
      return data(null);
    }),

    get(v1('referral/code/personalize/check'), (request) => {
      freeCode(request);
      return data(null);
    }),

    getOnce(v1('referral/code/personalize/create'), (request) => {
      const code = freeCode(request);
      Object.assign(sessions.require(request), { referralCode: code, hasOwnCode: true });
      return data(null);
    }),

    get(v1('referral/invite/details'), (request) => {
      const friend = guests.withReferralCode(request.query.get('code') ?? '');
      if (!friend) throw new ApiError(404, 'This invitation is no longer valid.');
      return data({
        name: friend.firstName,
        referralCode: friend.referralCode,
        discount: creditRules.invitation,
        detailsTitle: 'What you get',
        details: [`${creditRules.invitation} credits at once`, 'Lower prices in most hotels'],
      });
    }),

    getOnce(v1('referral/create'), (request) =>
      data(referrals.accept(sessions.require(request), request.query.get('code') ?? '')),
    ),
  ];
};

import { date, DateFormat } from '@tarvilo/base';
import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { getLoyaltyColor } from '#/state/profile/constants';
import { type UserData } from '#/state/profile/types';
import { banner } from './bannerStyle';

const texts = Strings.USER_BANNER;

/** The guest's name, and how much of the profile is filled in. */
export function UserBanner({ data }: { data: UserData }) {
  const { firstName, lastName, mobile, countryCode = '', membershipDate } = data;
  const { profileCompleted, membershipTier } = data;
  const memberSince =
    membershipDate &&
    date(membershipDate, DateFormat.API_FORMAT).format(DateFormat.MONTH_WITH_FULL_YEAR);
  return (
    <View style={[banner, styles.banner]}>
      <View style={styles.row}>
        <FImage
          source={ImageConst.userImgPlaceholder()}
          width={DP._50}
          height={DP._50}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <FText weight={700} style={styles.name}>
            {firstName && lastName ? `${firstName} ${lastName}` : texts.GUEST_USER}
          </FText>
          {!!mobile && (
            <FText style={styles.small}>{`+${countryCode.replace('+', '')}-${mobile}`}</FText>
          )}
          <FText style={styles.small}>{texts.MEMBER_SINCE_DATE(memberSince)}</FText>
        </View>
      </View>
      {profileCompleted !== 100 && (
        <View style={styles.progress}>
          <FText style={styles.small}>
            {profileCompleted != null && texts.PROFILE_COMPLETION_PERCENT(profileCompleted)}
          </FText>
          <View style={styles.track}>
            <View
              style={[
                styles.fill,
                {
                  width: `${profileCompleted ?? 0}%`,
                  backgroundColor: getLoyaltyColor(membershipTier),
                },
              ]}
            />
          </View>
          <FText style={styles.small}>{texts.INFO_TEXT}</FText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: DP._16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: DP._12 },
  picture: { borderRadius: DP._25 },
  texts: { flex: 1, gap: DP._2 },
  name: { fontSize: DP._16 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  progress: { gap: DP._6 },
  track: { height: DP._6, borderRadius: DP._4, overflow: 'hidden', backgroundColor: Color.GREY_9 },
  fill: { height: DP._6, borderRadius: DP._4 },
});

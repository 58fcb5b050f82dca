/*
 * Draws a level's friends as overlapping pictures, active or inactive as getAvatars decides, and
 * adds a "+" count for those without a picture. Screen readers get one label with the full numbers
 * instead, such as "2 of 5 friends".
 */
import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DP, ImageConst } from '#/core/constants';
import { type ReferralLevel } from '../../types';
import { getAvatars } from './avatars';

export function AvatarRow({ referredUsersCount, referrableUsersCount }: ReferralLevel) {
  const { areActive, others } = getAvatars(referredUsersCount, referrableUsersCount);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${referredUsersCount} of ${referrableUsersCount} friends`}
      style={styles.row}
    >
      {areActive.map((isActive, index) => (
        <FImage
          key={index}
          source={isActive ? ImageConst.userActive() : ImageConst.userInactive()}
          width={DP._28}
          height={DP._28}
          // The first avatar is on top.
          style={[{ zIndex: areActive.length - index }, index > 0 && styles.next]}
        />
      ))}
      {others > 0 && <FText style={styles.others}>{`+${others}`}</FText>}
    </View>
  );
}

/**
 * The negative margin makes each picture overlap the one before it. Among three pictures the
 * zIndex values are 3, 2 and 1, so the earlier one covers the later one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  next: { marginLeft: -DP._12 },
  others: { marginLeft: DP._4, fontSize: DP._12 },
});

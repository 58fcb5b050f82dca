import { FImage, FText, FTouchableOpacity, Glyph, Utils as KitUtils } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ProfileCardClicked } from '#/core/analytics/profileEvents';
import { Color, DP } from '#/core/constants';
import { getLoyaltyColor, ProfileEntryPoint } from '#/state/profile/constants';
import { selectIsLoggedIn, selectUserData } from '#/state/profile/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { entries } from './entries';

/** Buttons that open the pages of the profile, in the server's order. */
export function ProfileEntryPointGrid({ askToSignIn }: { askToSignIn: () => void }) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const entryPoints = useAppSelector(({ profileReducer }) => profileReducer.entryPoints);
  return (
    <View style={styles.grid}>
      {entryPoints.map(({ type, text }) => (
        <FTouchableOpacity
          key={type}
          accessibilityRole="button"
          style={styles.cell}
          onPress={() => {
            ProfileCardClicked({ label: text });
            const entry = entries[type];
            if (entry?.needsGuest && !isLoggedIn) askToSignIn();
            else entry?.open();
          }}
        >
          <FText style={styles.label}>{text}</FText>
          <View style={styles.top}>
            <Icon type={type} />
            {isLoggedIn && <Tag type={type} />}
          </View>
        </FTouchableOpacity>
      ))}
    </View>
  );
}

function Icon({ type }: { type: string }) {
  const icon = entries[type]?.icon;
  const color = type === ProfileEntryPoint.MORE ? Color.DODGER_BLUE : Color.GREY_75;
  if (!icon) return <View style={styles.icon} />;
  return typeof icon === 'string' ? (
    <Glyph name={icon} size={DP._24} color={color} />
  ) : (
    <FImage source={icon()} tintColor={color} resizeMode="contain" style={styles.icon} />
  );
}

/**
 * The label on two of the buttons: the wallet shows the credits, and the membership shows the tier.
 */
function Tag({ type }: { type: string }) {
  const { totalPoints, membershipTier } = useAppSelector(selectUserData);
  if (type === ProfileEntryPoint.WALLET && totalPoints) {
    return <FText style={[styles.tag, styles.credits]}>{KitUtils.getRepString(totalPoints)}</FText>;
  }
  if (type === ProfileEntryPoint.LOYALTY && membershipTier) {
    const backgroundColor = getLoyaltyColor(membershipTier);
    return <FText style={[styles.tag, styles.tier, { backgroundColor }]}>{membershipTier}</FText>;
  }
  return null;
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: DP._8 },
  cell: {
    // Each row has three buttons. `maxWidth` keeps the buttons of a shorter last row as narrow as
    // all others.
    flexBasis: '30%',
    flexGrow: 1,
    maxWidth: '32.5%',
    minHeight: DP._100,
    // The name comes first in the JSX, so that screen readers read it first. `column-reverse` shows
    // the name below the icon.
    flexDirection: 'column-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._8,
    paddingVertical: DP._16,
    paddingHorizontal: DP._4,
    borderRadius: DP._8,
    backgroundColor: Color.WHITE,
  },
  top: { alignSelf: 'stretch', alignItems: 'center' },
  icon: { width: DP._24, height: DP._24 },
  label: { fontSize: DP._12, textAlign: 'center' },
  tag: {
    position: 'absolute',
    paddingHorizontal: DP._6,
    paddingVertical: DP._1,
    borderRadius: DP._8,
    overflow: 'hidden',
    fontSize: DP._10,
    color: Color.WHITE,
  },
  credits: {
    bottom: DP._16,
    left: '55%',
    borderWidth: 1,
    borderColor: Color.WHITE,
    backgroundColor: Color.THEME_BLUE,
  },
  tier: { bottom: '100%', marginBottom: DP._2 },
});

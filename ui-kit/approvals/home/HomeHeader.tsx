/*
 * Shows a greeting for the time of day beside a round button with the user's picture. The greeting
 * comes from the hour on the device when the header renders. Missing data falls back step by step:
 * no name leaves the greeting alone, and no picture shows the initials on a disc.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { FImage } from '../../images/FImage';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';

interface HomeHeaderProps {
  /**
   * With a name, the greeting ends in a comma and the name starts a new line. Null, undefined and
   * an empty string all give the greeting without the comma.
   */
  profileName?: string | null;
  profileImage?: string | null;
  /** Shown if the user has no profile picture. */
  nameInitials?: string | null;
  openProfileImagePicker?: PressHandler;
  style?: StyleProp<ViewStyle>;
}

export function HomeHeader({
  profileName,
  profileImage,
  nameInitials,
  openProfileImagePicker,
  style,
}: HomeHeaderProps) {
  // No timer updates this, so a header that stays on screen keeps its greeting until something
  // renders it again.
  const greeting = greetingAt(new Date().getHours());
  return (
    <View style={[styles.header, style]}>
      <CardText size={24} role="heading" style={styles.greeting}>
        {profileName ? `${greeting},\n${profileName}` : greeting}
      </CardText>
      <FTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={profileName || nameInitials || 'Profile picture'}
        testID="headerProfileImage"
        onPress={openProfileImagePicker}
        style={styles.avatar}
      >
        {profileImage ? (
          <FImage source={{ uri: profileImage }} style={styles.picture} />
        ) : (
          <View style={styles.disc}>
            <CardText size={16} color={Color.WHITE}>
              {nameInitials}
            </CardText>
          </View>
        )}
      </FTouchableOpacity>
    </View>
  );
}

/**
 * Takes a local hour from 0 to 23. The tests run in rising order, so each one needs only an upper
 * limit: 11 gives the morning greeting, 12 the afternoon one and 17 the evening one. Hours 0 to 3
 * get the neutral greeting.
 */
function greetingAt(hour: number) {
  if (hour < 4) return Strings.hello;
  if (hour < 12) return Strings.goodMorning;
  return hour < 17 ? Strings.goodAfternoon : Strings.goodEvening;
}

/**
 * The avatar is 45 wide with a border of 1.5, which leaves 42 inside. The disc of 36 therefore has
 * a white ring of 3 around it, and the picture of 35 one of 3.5.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
  },
  // A long name wraps instead of pushing the picture away.
  greeting: { flex: 1, minWidth: 0, lineHeight: 30 },
  avatar: {
    width: 45,
    height: 45,
    borderRadius: 22.5,
    borderWidth: 1.5,
    borderColor: Color.DODGER_BLUE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
  },
  picture: { width: 35, height: 35, borderRadius: 17.5 },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.DARK_SLATE_BLUE,
  },
});

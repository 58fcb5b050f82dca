import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Pill } from '../corporate/Pill';
import { TRIP_STATUS } from '../enums/internal';
import { Sweep } from '../feedback/Sweep';
import { Color } from '../theme/color';
import { type StatusObject } from '../utils/status';

const band = [Color.PALE_TURQUOISE_76, `${Color.ICE}82`, Color.PALE_TURQUOISE_76] as const;

/** The state of a trip or of a leg. It shimmers while options are being shortlisted. */
export function TripStatus({ statusObj }: { statusObj?: StatusObject | null }) {
  if (!statusObj) return null;
  const { key, value, textColor, bgColor } = statusObj;
  if (key !== TRIP_STATUS.IN_SHORTLISTING) {
    return <Pill text={value} color={textColor ?? undefined} fill={bgColor ?? undefined} />;
  }
  return (
    <Pill text={value} color={Color.DARK_SEA_FOAM} fill={Color.SHAMROCK_31}>
      <Sweep from={-100} to={100} duration={1000} style={styles.band}>
        <LinearGradient
          colors={band}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Sweep>
    </Pill>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 50 },
});

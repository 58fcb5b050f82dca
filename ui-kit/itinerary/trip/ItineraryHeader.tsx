/*
 * Draws the top of a trip's page as one column: the back button with the title, the trip id with
 * the status, then up to four optional blocks for approval, cancellation, payment deadline and
 * requester. Each optional block depends on a prop of its own, so several can appear together, and
 * their order is fixed. The component holds no state, and presses go straight to `onBackClick` and
 * `onPressTrack`.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { ChevronLeft, ChevronRight } from '../../icons/arrows';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { isPlatformIos } from '../../utils/platform';
import { type StatusObject } from '../../utils/status';
import { TripStatus } from '../TripStatus';
import { type Texts } from '../types';

interface ItineraryHeaderProps extends Texts<'itinerary' | 'tripId' | 'cancelledMessage'> {
  /**
   * The back button is drawn whether or not a handler is passed.
   */
  onBackClick?: PressHandler;
  backButtonTestID?: string;
  status?: StatusObject | null;
  /**
   * This flag alone opens the approval strip. If it is set without `approvalInfo`, the strip shows
   * the track link beside an empty text. If `approvalInfo` comes without the flag, nothing of it
   * appears.
   */
  showApprovalStatus?: boolean;
  approvalInfo?: Texts<'primaryText'> | null;
  onPressTrack?: PressHandler;
  trackButtonTestID?: string;
  /**
   * Any object opens the strip with its heading, even if both texts are missing. `key` is drawn in
   * medium weight with a space after it, so "Pay by" and "5 PM" read "Pay by 5 PM".
   */
  paymentDeadline?: Texts<'key' | 'value'> | null;
  /**
   * Any object draws all three lines and the separator. A line whose value is missing keeps its
   * label beside an empty text.
   */
  tripRequesterInfo?: Texts<'name' | 'department' | 'designation'> | null;
}

/** The top of a trip's page. The app decides which notices the header shows. */
export function ItineraryHeader({
  itinerary,
  onBackClick,
  backButtonTestID,
  tripId,
  status,
  showApprovalStatus,
  approvalInfo,
  onPressTrack,
  trackButtonTestID,
  cancelledMessage,
  paymentDeadline,
  tripRequesterInfo: requester,
}: ItineraryHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <FTouchableOpacity
          testID={backButtonTestID}
          accessibilityRole="button"
          accessibilityLabel="Go back"
          hitSlop={{ top: 20, bottom: 20, right: 20, left: 50 }}
          onPress={onBackClick}
        >
          <ChevronLeft stroke={Color.BLACK} />
        </FTouchableOpacity>
        <CardText type="medium" size={16} role="heading" style={styles.text}>
          {itinerary}
        </CardText>
      </View>
      <View style={[styles.tripRow, styles.indented]}>
        <CardText color={Color.BLUEY_GREY}>{tripId}</CardText>
        <TripStatus statusObj={status} />
      </View>
      {showApprovalStatus ? (
        <View style={[styles.strip, styles.approval]}>
          <CardText numberOfLines={1} style={styles.text}>
            {approvalInfo?.primaryText}
          </CardText>
          <FTouchableOpacity
            testID={trackButtonTestID}
            accessibilityRole="button"
            hitSlop={10}
            onPress={onPressTrack}
            style={styles.link}
          >
            <CardText type="medium" color={Color.DEEP_SAFFRON}>
              {Strings.track}
            </CardText>
            <ChevronRight width={16} height={16} stroke={Color.DEEP_SAFFRON} />
          </FTouchableOpacity>
        </View>
      ) : null}
      {cancelledMessage ? <CardText style={styles.indented}>{cancelledMessage}</CardText> : null}
      {paymentDeadline ? (
        <View style={[styles.strip, styles.payment]}>
          <CardText type="medium" color={Color.PASTEL_RED}>
            {Strings.paymentPending}
          </CardText>
          <CardText>
            {paymentDeadline.key ? (
              <CardText type="medium">{`${paymentDeadline.key} `}</CardText>
            ) : null}
            {paymentDeadline.value}
          </CardText>
        </View>
      ) : null}
      {requester ? (
        <>
          <View style={styles.requester}>
            <RequesterLine label={Strings.requestBy} value={requester.name} />
            <RequesterLine label={Strings.department} value={requester.department} />
            <RequesterLine label={Strings.designation} value={requester.designation} />
          </View>
          <Separator style={styles.end} />
        </>
      ) : null}
    </View>
  );
}

/**
 * Both texts are trimmed, so spaces around a label or a value do not add to the gap between them.
 * The label stays on one line and does not shrink, while the value takes the remaining width and
 * wraps.
 */
const RequesterLine = ({ label, value }: { label: string; value?: string | null }) => (
  <View style={styles.line}>
    <CardText color={Color.GREYISH_PURPLE} numberOfLines={1} style={styles.label}>
      {label.trim()}
    </CardText>
    <CardText style={styles.value}>{value?.trim()}</CardText>
  </View>
);

/**
 * The `gap` of `header` spaces the blocks, so a block that is left out leaves no double space. The
 * margin of 52 includes the title row's padding of 16 and gap of 12, so it must change together
 * with them. The `1a` after the saffron colour is a hexadecimal alpha of 26 out of 255, about 10
 * percent, and needs a colour written with six hexadecimal digits.
 */
const styles = StyleSheet.create({
  header: { gap: 12, paddingTop: isPlatformIos() ? 10 : 20, backgroundColor: Color.WHITE },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  text: { flex: 1 },
  tripRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  // The margin aligns these texts with the title.
  indented: { marginLeft: 52, marginRight: 16 },
  strip: { paddingVertical: 8, paddingHorizontal: 16 },
  approval: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: `${Color.DEEP_SAFFRON}1a`,
  },
  link: { flexDirection: 'row', alignItems: 'center' },
  payment: { gap: 2, backgroundColor: Color.PASTEL_RED_10 },
  requester: { gap: 4, paddingHorizontal: 16 },
  line: { flexDirection: 'row', gap: 4 },
  label: { flexShrink: 0 },
  // `minWidth` lets a very long word wrap.
  value: { flex: 1, minWidth: 0 },
  end: { height: 8 },
});

import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardFrame } from '../../corporate/cardFrame';
import { CardText } from '../../corporate/CardText';
import { Greyed, useGreyed } from '../../corporate/greyed';
import { HotelSubTripActions } from '../../enums/published';
import { nativeDriver } from '../../feedback/nativeDriver';
import { ZooomIn } from '../../icons/actions';
import { ChevronDown, Navigation } from '../../icons/arrows';
import { FImage } from '../../images/FImage';
import { GreyFilter } from '../../images/GreyFilter';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { ActionsInItinerary } from '../ActionsInItinerary';
import { ModificationAlertBox } from '../ModificationAlertBox';
import { InsetSeparator } from '../parts/InsetSeparator';
import { Reference } from '../parts/Reference';
import { isActionEnabled } from '../rules';
import { SubTripInfoComponent } from '../SubTripInfoComponent';
import { TripStatus } from '../TripStatus';
import { type HotelDetailItem, type OnSubTripInfoPress } from '../types';
import { PostTripHotelActions } from './PostTripHotelActions';
import { RoomAndPrice } from './RoomAndPrice';
import { StayDetails, type StayDetailsProps } from './StayDetails';

interface HotelDetailCardProps extends Omit<StayDetailsProps, 'item'> {
  item: HotelDetailItem;
  onMainImagePress?: PressHandler;
  onViewMorePress?: () => void;
  onSubTripInfoPress?: OnSubTripInfoPress;
  outOfPolicyReasons?: string[] | null;
  /** Test id of the control that opens and closes the details. */
  viewMoreDetailsbutton?: string;
  style?: StyleProp<ViewStyle>;
}

export function HotelDetailCard({
  item,
  onMainImagePress,
  onViewMorePress,
  onSubTripInfoPress,
  outOfPolicyReasons,
  viewMoreDetailsbutton,
  style,
  ...details
}: HotelDetailCardProps) {
  const { enableViewMoreButton } = item;
  const { isExpanded, progress, opacity, toggle } = useDetails(Boolean(enableViewMoreButton));
  return (
    <Greyed value={Boolean(item.reduceOpacity)}>
      <PostTripHotelActions actions={item.actions} onActionPress={details.onActionPress} />
      {item.notificationText ? <ModificationAlertBox msg={item.notificationText} /> : null}
      <View style={[cardFrame, style]}>
        <View style={styles.inset}>
          <View style={styles.head}>
            <MainImage item={item} onPress={onMainImagePress} />
            <View style={styles.names}>
              <TripStatus statusObj={item.bookingStatus} />
              <CardText type="medium" size={14}>
                {item.hotelName}
              </CardText>
            </View>
          </View>
          <CardText color={Color.GREYISH_PURPLE} greyedOut={false}>
            {item.address}
          </CardText>
          <RoomAndPrice stay={item} />
        </View>
        <Separator />
        <BookingRow item={item} onActionPress={details.onActionPress} />
        <Separator />
        {outOfPolicyReasons?.length ? (
          <>
            <SubTripInfoComponent
              type="HotelPolicy"
              title={Strings.oopReasons}
              payload={{ outOfPolicyReasons }}
              onSubTripInfoPress={onSubTripInfoPress}
            />
            <InsetSeparator />
          </>
        ) : null}
        {isExpanded ? (
          <Animated.View style={{ opacity }}>
            <StayDetails item={item} {...details} />
            {enableViewMoreButton ? <Separator /> : null}
          </Animated.View>
        ) : null}
        {enableViewMoreButton ? (
          <FTouchableOpacity
            accessibilityRole="button"
            aria-expanded={isExpanded}
            testID={viewMoreDetailsbutton}
            onPress={() => {
              toggle();
              onViewMorePress?.();
            }}
            style={styles.toggle}
          >
            <CardText color={Color.DODGER_BLUE}>{Strings.viewDetails(isExpanded)}</CardText>
            <Animated.View style={{ transform: [{ rotate: progress.interpolate(halfTurn) }] }}>
              <ChevronDown width={14} height={14} stroke={Color.DODGER_BLUE} />
            </Animated.View>
          </FTouchableOpacity>
        ) : null}
        <ActionsInItinerary actions={item.actions} onActionPress={details.onActionPress} />
      </View>
    </Greyed>
  );
}

const halfTurn = { inputRange: [0, 1], outputRange: ['0deg', '180deg'] };

/**
 * Returns the state of a card's details. `progress` fades the details in and turns the arrow. When
 * the user closes the details, they disappear at once. Without a toggle the details are always
 * visible, because the user could not open them.
 */
function useDetails(hasToggle: boolean) {
  const [isExpanded, setIsExpanded] = useState(!hasToggle);
  const [progress] = useState(() => new Animated.Value(hasToggle ? 0 : 1));
  function toggle() {
    const toValue = isExpanded ? 0 : 1;
    Animated.timing(progress, { toValue, duration: 500, useNativeDriver: nativeDriver }).start();
    setIsExpanded(!isExpanded);
  }
  return {
    isExpanded: isExpanded || !hasToggle,
    progress,
    opacity: hasToggle ? progress : 1,
    toggle,
  };
}

function MainImage({ item, onPress }: { item: HotelDetailItem; onPress?: PressHandler }) {
  const { mainImage, imageBaseUrl } = item;
  const isGreyed = useGreyed();
  if (!mainImage) return null;
  return (
    <FTouchableOpacity
      accessibilityRole="imagebutton"
      accessibilityLabel={`Pictures of ${item.hotelName ?? 'the hotel'}`}
      disabled={isGreyed}
      onPress={onPress}
    >
      <GreyFilter greyedOut={isGreyed}>
        <FImage
          source={{ uri: `${imageBaseUrl ?? ''}${mainImage}` }}
          width={88}
          height={80}
          resizeMode="cover"
          style={styles.picture}
        />
      </GreyFilter>
      <View style={styles.zoom}>
        <ZooomIn width={18} height={18} />
      </View>
    </FTouchableOpacity>
  );
}

function BookingRow({ item, onActionPress }: Pick<StayDetailsProps, 'item' | 'onActionPress'>) {
  const isGreyed = useGreyed();
  const directions = isActionEnabled(item.actions, HotelSubTripActions.DIRECTION);
  return (
    <View style={[styles.inset, styles.booking]}>
      <Reference label={Strings.bookingId2} value={item.bookingId} />
      {directions ? (
        <FTouchableOpacity
          accessibilityRole="button"
          disabled={isGreyed}
          hitSlop={10}
          onPress={() => onActionPress?.(directions)}
          style={styles.link}
        >
          <Navigation
            width={16}
            height={16}
            fill={isGreyed ? Color.BLUEY_GREY : Color.DODGER_BLUE}
          />
          <CardText color={Color.DODGER_BLUE}>{Strings.directions}</CardText>
        </FTouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { gap: 12, padding: 16 },
  head: { flexDirection: 'row', gap: 12 },
  names: { flex: 1, gap: 8 },
  picture: { borderRadius: 8 },
  zoom: { position: 'absolute', right: 4, bottom: 4 },
  booking: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 14,
  },
});

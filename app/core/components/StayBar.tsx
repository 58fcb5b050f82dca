import { ConsumerComps } from '@tarvilo/ui-kit';
import { type StyleProp, type ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';
import { selectStay } from '#/state/property/stay';
import { getStayTexts } from '#/state/search/stay';
import { SearchCalenderModalType } from '#/state/search/types';
import { useAppSelector } from '#/state/store/hooks';

const { CHECK_IN, CHECK_OUT, GUEST } = SearchCalenderModalType;

interface StayBarProps {
  /**
   * Opens the search card, so that the guest can change this part of it. Undefined while the guest
   * cannot change the dates and guests.
   */
  edit?: (part: SearchCalenderModalType) => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows the dates and guests that the page's prices are for. Belongs in the header of the page. */
export function StayBar({ edit, style }: StayBarProps) {
  const stay = useAppSelector(selectStay, shallowEqual);
  const { checkIn, checkOut } = getStayTexts(stay);
  return (
    <ConsumerComps.SearchStrip
      useDefaultVariant={false}
      checkInDateFormatted={checkIn}
      checkOutDateFormatted={checkOut}
      guest={stay.guests || 1}
      handleCheckInDatePress={() => edit?.(CHECK_IN)}
      handleCheckOutDatePress={() => edit?.(CHECK_OUT)}
      handleGuestPress={() => edit?.(GUEST)}
      style={style}
    />
  );
}

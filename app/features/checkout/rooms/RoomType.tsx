import { FImage, FText, FTouchableOpacity, Separator } from '@tarvilo/ui-kit';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { CONSTANTS } from '#/state/property/constants';
import { type RoomType as RoomTypeRecord } from '#/state/property/types';
import { Features } from './Features';
import { RatePlan } from './RatePlan';

/** A room type with all its rate plans. */
export function RoomType({ roomType }: { roomType: RoomTypeRecord }) {
  const { detail, maxOccupancy, ratePlans, roomTypeTitle, soldOut, thumbnail } = roomType;
  return (
    <View style={[styles.card, soldOut && styles.dimmed]}>
      <View style={styles.heading}>
        <FText role="heading" weight={700} style={styles.title}>
          {roomTypeTitle}
        </FText>
        {!!maxOccupancy && (
          <>
            <View style={styles.dot} />
            <FText style={styles.occupancy}>{CONSTANTS.MAX_OCCUPANCY(maxOccupancy)}</FText>
          </>
        )}
        <FreeRooms roomType={roomType} />
      </View>
      <View style={styles.facts}>
        {!!thumbnail && <Picture roomType={roomType} />}
        <Features features={detail} style={styles.features} />
      </View>
      {!soldOut &&
        ratePlans.map((ratePlan, index) => (
          <Fragment key={ratePlan.ratePlanCode}>
            {index > 0 && <Separator />}
            <RatePlan roomType={roomType} ratePlan={ratePlan} />
          </Fragment>
        ))}
    </View>
  );
}

function FreeRooms({ roomType: { roomCountText, rooms, soldOut } }: { roomType: RoomTypeRecord }) {
  if (!soldOut && !rooms) return null;
  return (
    <FText weight={soldOut ? 700 : 400} numberOfLines={1} style={styles.freeRooms}>
      {soldOut ? CONSTANTS.Sold_Out : `${rooms} ${roomCountText ?? ''}`}
    </FText>
  );
}

function Picture({ roomType }: { roomType: RoomTypeRecord }) {
  const { baseUrl = '', count, roomTypeTitle, soldOut, thumbnail } = roomType;
  return (
    <FTouchableOpacity
      accessibilityRole="imagebutton"
      accessibilityLabel={['Pictures', roomTypeTitle].filter(Boolean).join(': ')}
      onPress={() =>
        NavigationService.navigate(SCREENS.PDP_GALLERY, { tabHeaderName: roomTypeTitle })
      }
    >
      <FImage
        source={{ uri: baseUrl + thumbnail }}
        defaultSource={ImageConst.hotelImagePlaceholder()}
        resizeMode="cover"
        style={[styles.picture, soldOut && styles.dimmedPicture]}
      />
      {!!count && (
        <View style={styles.badge}>
          <FImage source={ImageConst.imageIcon()} width={DP._12} height={DP._12} />
          <FText style={styles.badgeText}>{count}</FText>
        </View>
      )}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: DP._16, paddingHorizontal: DP._16, backgroundColor: Color.WHITE },
  dimmed: { paddingBottom: DP._16, backgroundColor: Color.GREY_F1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  title: { flexShrink: 1, maxWidth: DP._160, color: Color.DARK_BLUE_GREY },
  dot: { width: DP._4, height: DP._4, borderRadius: DP._2, backgroundColor: Color.GREY_A9 },
  occupancy: { fontSize: DP._12, color: Color.GREY_7C },
  freeRooms: { flexShrink: 0, marginLeft: 'auto', fontSize: DP._12, color: Color.REDDISH },
  facts: { flexDirection: 'row', gap: DP._12, marginTop: DP._12 },
  features: { flex: 1, gap: DP._10 },
  picture: { width: DP._160, height: DP._88, borderRadius: DP._4, overflow: 'hidden' },
  dimmedPicture: { opacity: 0.7 },
  badge: {
    position: 'absolute',
    right: DP._6,
    bottom: DP._6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._4,
    paddingVertical: DP._2,
    paddingHorizontal: DP._6,
    borderRadius: DP._4,
    backgroundColor: Color.BLACK_06,
  },
  badgeText: { fontSize: DP._11, color: Color.WHITE },
});

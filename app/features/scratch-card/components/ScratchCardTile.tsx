import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { type ScratchCardRecord } from '../types';

interface ScratchCardTileProps {
  card: ScratchCardRecord;
  onPress: () => void;
}

/** A card in the gallery: closed, or with what the guest has won. */
export function ScratchCardTile({ card, onPress }: ScratchCardTileProps) {
  return (
    <View style={styles.place}>
      <FTouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={onPress}
        style={styles.tile}
      >
        {card.isScratched ? <Reward card={card} /> : <Cover image={card.image} />}
      </FTouchableOpacity>
    </View>
  );
}

function Cover({ image }: { image: string }) {
  return (
    <>
      <FImage
        source={{ uri: image }}
        defaultSource={ImageConst.hotelImagePlaceholder()}
        resizeMode="cover"
        style={styles.cover}
      />
      <View style={styles.tag}>
        <FText style={styles.tagText}>{Strings.SCRATCH_CARD.TAP_TO_OPEN}</FText>
      </View>
    </>
  );
}

function Reward({ card: { type, image, name, value } }: { card: ScratchCardRecord }) {
  const isCredit = type === 'POINTS';
  return (
    <>
      <FImage
        source={{ uri: image }}
        resizeMode="contain"
        style={{ width: '100%', height: isCredit ? 54 : DP._36 }}
      />
      {isCredit ? (
        <FText weight={700} style={styles.credits}>
          {value}
        </FText>
      ) : (
        <>
          <FText weight={700} numberOfLines={2} style={styles.name}>
            {name}
          </FText>
          <View style={styles.code}>
            <FText numberOfLines={1} style={styles.codeText}>
              {value}
            </FText>
          </View>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  place: { width: '50%', padding: DP._12 },
  tile: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._8,
    borderRadius: DP._12,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
    boxShadow: `0 1px 6px ${Color.GREY_97_SHADOW}`,
  },
  cover: StyleSheet.absoluteFill,
  tag: {
    position: 'absolute',
    bottom: DP._12,
    width: '100%',
    minHeight: DP._26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.DEEP_INDIGO,
  },
  tagText: { fontSize: DP._12, color: Color.WHITE },
  credits: { fontSize: DP._20 },
  name: { fontSize: DP._14, textAlign: 'center', paddingHorizontal: DP._4 },
  code: {
    maxWidth: '90%',
    paddingHorizontal: DP._8,
    paddingVertical: DP._4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: DP._4,
    borderColor: Color.GREY_BD,
  },
  codeText: { fontSize: DP._12 },
});

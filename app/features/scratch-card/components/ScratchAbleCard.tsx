import { FText } from '@tarvilo/ui-kit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoaderSize, LoadingSpinner } from '#/core/components';
import { Coverable } from '#/core/components/Coverable';
import { Color, DP, Strings } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { callRealizeScratchCard } from '../slice';
import { type ScratchCardRecord } from '../types';
import { ConfettiView } from './ConfettiView';
import { ScratchedCard } from './ScratchedCard';
import { ScratchLayer } from './ScratchLayer';

const texts = Strings.SCRATCH_CARD;

const REVEAL_AT_PERCENT = 20;

interface ScratchAbleCardProps {
  /** The card as it was when the guest opened it. */
  selectedCard: ScratchCardRecord;
  cover?: string;
  close: () => void;
}

/** A card to scratch. The first touch requests its prize. If the request fails, the card closes. */
export function ScratchAbleCard({ selectedCard, cover, close }: ScratchAbleCardProps) {
  const dispatch = useAppDispatch();
  const { transactionId } = selectedCard;
  // Read the card from the store, because the prize is added there and not to `selectedCard`.
  const card = useAppSelector(({ scratchCardReducer }) =>
    scratchCardReducer.data.scratchCards.find((one) => one.transactionId === transactionId),
  );
  const [isCovered, setIsCovered] = useState(!selectedCard.isScratched);
  const [isTouched, setIsTouched] = useState(false);
  // A ref, because there may be several touches before the next render.
  const hasAsked = useRef(false);

  const isRefused = useAppSelector(
    ({ scratchCardReducer }) => scratchCardReducer.refusedCard === transactionId,
  );
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (isTouched && isRefused) leave();
  }, [isTouched, isRefused]);

  function handleScratched(share: number) {
    if (share > 0 && !hasAsked.current) {
      hasAsked.current = true;
      setIsTouched(true);
      dispatch(callRealizeScratchCard(transactionId));
    }
    if (share > REVEAL_AT_PERCENT) setIsCovered(false);
  }

  return (
    <View style={styles.card}>
      <Coverable isCovered={isCovered}>
        {card?.isScratched ? (
          <ScratchedCard card={card} />
        ) : (
          <View style={styles.waiting}>
            <LoadingSpinner size={LoaderSize.LARGE} />
          </View>
        )}
      </Coverable>
      {isCovered && (
        <ScratchLayer
          cover={cover}
          label={texts.SCRATCH_TO_REVEAL}
          onScratch={handleScratched}
          style={styles.layer}
        />
      )}
      {isCovered && !isTouched && (
        <View aria-hidden pointerEvents="none" style={styles.tag}>
          <FText style={styles.tagText}>{texts.SCRATCH_TO_REVEAL}</FText>
        </View>
      )}
      {!isCovered && card?.isScratched && !selectedCard.isScratched && <ConfettiView />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: DP._340, maxWidth: '100%', height: DP._340, maxHeight: '100%' },
  waiting: {
    flex: 1,
    justifyContent: 'center',
    borderRadius: DP._16,
    backgroundColor: Color.WHITE,
  },
  layer: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    borderRadius: DP._14,
    overflow: 'hidden',
  },
  tag: {
    position: 'absolute',
    bottom: DP._32,
    width: '100%',
    minHeight: DP._40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.DEEP_INDIGO,
  },
  tagText: { color: Color.WHITE },
});

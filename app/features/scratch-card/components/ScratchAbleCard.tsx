import { FText } from '@tarvilo/ui-kit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Backstage } from '#/core/components/Backstage';
import { Color, DP, Strings } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { callRealizeScratchCard } from '../slice';
import { type ScratchCardRecord } from '../types';
import { type ConfettiHandle, ConfettiView } from './ConfettiView';
import { ScratchedCard } from './ScratchedCard';
import { ScratchLayer } from './ScratchLayer';

const texts = Strings.SCRATCH_CARD;

/** In per cent. Beyond, the rest of the cover comes off by itself. */
const ENOUGH = 20;

interface ScratchAbleCardProps {
  /** As it was when the guest opened it. */
  selectedCard: ScratchCardRecord;
  cover?: string;
  close: () => void;
}

/** The first touch asks the server what is inside; a card that it refuses closes again. */
export function ScratchAbleCard({ selectedCard, cover, close }: ScratchAbleCardProps) {
  const dispatch = useAppDispatch();
  const { transactionId, isScratched } = selectedCard;
  const [isCovered, setIsCovered] = useState(!isScratched);
  const [isTouched, setIsTouched] = useState(false);
  // Several touches may be told before the card is drawn again.
  const hasAsked = useRef(false);
  const confetti = useRef<ConfettiHandle>(null);

  const isRefused = useAppSelector(
    ({ scratchCardReducer }) => scratchCardReducer.realizeScratchCardError,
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
    if (share > ENOUGH) {
      setIsCovered(false);
      confetti.current?.startConfetti();
    }
  }

  return (
    <View style={styles.card}>
      <Backstage isCovered={isCovered}>
        <ScratchedCard transactionId={transactionId} />
      </Backstage>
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
      <ConfettiView ref={confetti} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: DP._340, maxWidth: '100%', height: DP._340 },
  layer: {
    position: 'absolute',
    width: '100%',
    height: DP._340,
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
    backgroundColor: Color.BLACK_06,
  },
  tagText: { color: Color.WHITE },
});

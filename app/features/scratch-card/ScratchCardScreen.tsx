import { SafeAreaHOC } from '@tarvilo/ui-kit';
import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScratchCardClicked } from '#/core/analytics/profileEvents';
import { LoginView, PartBoundary, SafeAreaWrapper } from '#/core/components';
import { Color, CustomModal, Strings } from '#/core/constants';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { findCover } from './cardCover';
import { ScratchAbleCard } from './components/ScratchAbleCard';
import {
  GiftBoxFooter,
  GiftBoxHeader,
  LoadingState,
  NoScratchCard,
} from './components/ScratchCardFrame';
import { ScratchCardTile } from './components/ScratchCardTile';
import { fetchScratchCardList, resetScratchCardsData } from './slice';
import { type ScratchCardRecord } from './types';

const texts = Strings.SCRATCH_CARD;

export default function ScratchCardScreen() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isLoading = useAppSelector(({ scratchCardReducer }) => scratchCardReducer.isLoading);

  useEffect(() => {
    if (isLoggedIn) dispatch(fetchScratchCardList());
    return () => {
      dispatch(resetScratchCardsData());
    };
  }, [dispatch, isLoggedIn]);

  if (!isLoggedIn) {
    return (
      <SafeAreaHOC>
        <KeyboardAvoidingView behavior="padding" style={styles.page}>
          <LoginView heading={texts.SCRATCH_TITLE} showBackButton />
        </KeyboardAvoidingView>
      </SafeAreaHOC>
    );
  }
  return (
    <SafeAreaWrapper headerTitle={texts.SCRATCH_TITLE} disableBottom>
      {isLoading ? <LoadingState /> : <Gallery />}
    </SafeAreaWrapper>
  );
}

function Gallery() {
  const { bottom } = useSafeAreaInsets();
  const { scratchCards, earnScratchCards, scratchCardTypes } = useAppSelector(
    ({ scratchCardReducer }) => scratchCardReducer.data,
  );
  const [selectedCard, setSelectedCard] = useState<ScratchCardRecord>();
  const [cover, setCover] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const taps = useRef(0);
  const hasCards = scratchCards.length > 0;

  async function openCard(card: ScratchCardRecord) {
    const tap = ++taps.current;
    const found = await findCover(card);
    // The cover took long to load. Meanwhile the guest has closed this card or opened another card.
    if (tap !== taps.current) return;
    setCover(found);
    setSelectedCard(card);
    setIsOpen(true);
    ScratchCardClicked({ category: 'ScratchCard', action: 'Scratch Card Clicked' });
  }

  function close() {
    taps.current += 1;
    setIsOpen(false);
  }

  return (
    <>
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        {hasCards ? <GiftBoxHeader /> : <NoScratchCard />}
        <View style={styles.gallery}>
          {scratchCards.map((card) => (
            <PartBoundary key={card.transactionId} of={card}>
              <ScratchCardTile card={card} onPress={() => openCard(card)} />
            </PartBoundary>
          ))}
        </View>
        {(hasCards || !!earnScratchCards.title) && (
          <View style={styles.footer}>
            <GiftBoxFooter guide={{ earnScratchCards, scratchCardTypes }} />
          </View>
        )}
      </ScrollView>
      <CustomModal
        // Screen readers need this name, because the dialog's heading is the prize, which is still
        // covered.
        name="Scratch card"
        transparent
        animationType="fade"
        visible={isOpen}
        setVisible={close}
        style={styles.modal}
      >
        {selectedCard && (
          <ScratchAbleCard selectedCard={selectedCard} cover={cover} close={close} />
        )}
      </CustomModal>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BACKGROUND },
  content: { flexGrow: 1 },
  gallery: { flexDirection: 'row', flexWrap: 'wrap' },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
  modal: { alignItems: 'center', justifyContent: 'center' },
});

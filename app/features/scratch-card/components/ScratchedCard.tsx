/*
 * Draws the prize of an opened card in a scroll view: picture and reward, and for vouchers and
 * coupons also the code, a share link and a link that unfolds the terms. The card comes in as a
 * prop, and the only state is whether the terms are unfolded. A press on the terms link does not
 * scroll by itself. It renders the terms, the content grows, and that size change starts the
 * scroll to the measured place of the terms.
 */
import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FRenderHTML } from '#/core/components';
import { CopyCode } from '#/core/components/CopyCode';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { shareText } from '#/lib/services/shareSheet';
import { type ScratchCardRecord } from '../types';

const texts = Strings.SCRATCH_CARD;

/** The prize of a scratched card. */
export function ScratchedCard({ card }: { card: ScratchCardRecord }) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref is enough, because the offset is only read when scrolling and a new value must not
  // render the card again.
  const termsTop = useRef(0);
  const [hasTerms, setHasTerms] = useState(false);
  // Credits show `value` as the reward. Every other type shows `name`, so a type outside the three
  // named here still gets a picture and a name, but no code and no links.
  const isCredit = card.type === 'POINTS';
  const hasCode = card.type === 'ALLIANCE_VOUCHER' || card.type === 'TARV_COUPON';

  /**
   * The scroll view calls this function when its content has grown, because the terms may appear a
   * moment after the press.
   */
  function goToTerms() {
    // The content size also changes on the first layout and when the terms fold up. The view must
    // stay where it is then.
    if (hasTerms) scroll.current?.scrollTo({ y: termsTop.current, animated: true });
  }

  function openShareSheet() {
    // `share` is optional in the record, so a press without it does nothing.
    if (!card.share) return;
    const { title, body } = card.share;
    void shareText({ title, message: body });
  }

  return (
    <ScrollView
      ref={scroll}
      onContentSizeChange={goToTerms}
      showsVerticalScrollIndicator={false}
      style={styles.card}
      contentContainerStyle={styles.content}
    >
      <FText role="heading" weight={700} style={styles.title}>
        {texts.YOU_WON}
      </FText>
      <FImage
        source={{ uri: card.image }}
        defaultSource={ImageConst.hotelImagePlaceholder()}
        resizeMode="contain"
        style={styles.picture}
      />
      <FText weight={700} style={styles.reward}>
        {isCredit ? card.value : card.name}
      </FText>
      {isCredit && <FText style={styles.small}>{texts.CREDIT}</FText>}
      {hasCode && !!card.value && <CopyCode code={card.value} />}
      {hasCode && (
        <View style={styles.links}>
          <FTouchableOpacity accessibilityRole="button" hitSlop={10} onPress={openShareSheet}>
            <FText style={styles.link}>{texts.TELL_FRIENDS}</FText>
          </FTouchableOpacity>
          {!!card.terms && (
            <FTouchableOpacity
              accessibilityRole="button"
              accessibilityState={{ expanded: hasTerms }}
              hitSlop={10}
              onPress={() => setHasTerms(!hasTerms)}
            >
              <FText style={styles.link}>{texts.T_C}</FText>
            </FTouchableOpacity>
          )}
        </View>
      )}
      <View
        style={styles.terms}
        onLayout={({ nativeEvent }) => {
          // `y` is relative to the scroll content, which is what `scrollTo` expects. The wrapper
          // is rendered even while it is empty, so its place can be measured before the terms
          // unfold.
          termsTop.current = nativeEvent.layout.y;
        }}
      >
        {hasTerms && !!card.terms && (
          <FRenderHTML
            source={{ html: card.terms }}
            baseStyle={{ color: Color.GREY_75, fontSize: DP._12, fontFamily: 'Roboto-Regular' }}
          />
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: DP._16, backgroundColor: Color.WHITE },
  content: { alignItems: 'center', gap: DP._10, padding: DP._16 },
  title: { fontSize: DP._20 },
  picture: { width: '100%', height: DP._120 },
  reward: { fontSize: DP._18, textAlign: 'center' },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  links: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-around' },
  link: { color: Color.DODGER_BLUE },
  terms: { alignSelf: 'stretch' },
});

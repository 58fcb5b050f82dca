import { FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FRenderHTML, LoadingSpinner } from '#/core/components';
import { Color, DP, ImageConst } from '#/core/constants';
import { selectBannerModalData } from '#/state/home/selectors';
import { type BannerModalData } from '#/state/home/types';
import { useAppSelector } from '#/state/store/hooks';
import { FeaturesSection } from './FeaturesSection';

type BannerGroup = BannerModalData['data'][number];

/** A summary of the promise. Its full terms open on a second page. */
export default function BannerTerms() {
  const { height } = useWindowDimensions();
  const banner = useAppSelector(selectBannerModalData);
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  const { title, subTitle, termsTitle, terms = '' } = banner ?? {};
  const [promise, guarantee] = banner?.data ?? [];

  return (
    <View style={{ height: (height * 2) / 3 }}>
      <View style={styles.header}>
        <FImage
          source={ImageConst.bgPatternForTncModalHeader()}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <FText weight={700} role="heading" style={styles.title}>
          {areTermsOpen ? termsTitle : title}
        </FText>
        {!areTermsOpen && <FText style={styles.subTitle}>{subTitle}</FText>}
      </View>
      <View style={styles.rule} />
      {!banner && (
        <View style={styles.waiting}>
          <LoadingSpinner />
        </View>
      )}
      {areTermsOpen ? (
        <ScrollView key="terms" bounces={false} contentContainerStyle={styles.terms}>
          <FRenderHTML source={{ html: terms }} />
        </ScrollView>
      ) : (
        <ScrollView key="promise" bounces={false} contentContainerStyle={styles.page}>
          {!!promise?.bullets.length && <PromiseGroup group={promise} />}
          {!!guarantee?.bullets.length && <GuaranteeGroup group={guarantee} />}
          {!!terms && !!termsTitle && (
            <FTouchableOpacity
              accessibilityRole="button"
              onPress={() => setAreTermsOpen(true)}
              style={styles.link}
            >
              <FText weight={500} style={styles.linkText}>
                {`${termsTitle} `}
              </FText>
              <Glyph name="arrow-right" size={14} color={Color.LINK} />
            </FTouchableOpacity>
          )}
        </ScrollView>
      )}
    </View>
  );
}

const PromiseGroup = ({ group }: { group: BannerGroup }) => (
  <View style={styles.promise}>
    <FText weight={500} style={styles.groupTitle}>
      {group.title}
    </FText>
    <View style={styles.rows}>
      {group.bullets.map((bullet, index) => (
        <FeaturesSection key={index} {...bullet} />
      ))}
      {group.footerNotes.map((note, index) => (
        <FText key={index} style={styles.note}>
          {note}
        </FText>
      ))}
    </View>
  </View>
);

const GuaranteeGroup = ({ group }: { group: BannerGroup }) => (
  <LinearGradient
    colors={[Color.PERIWINKLE, Color.DARK_BLUE_GREY_44]}
    start={{ x: 0.95, y: 0 }}
    end={{ x: 0.05, y: 1 }}
  >
    <FText weight={500} style={styles.guaranteeTitle}>
      {group.title}
    </FText>
    <View style={[styles.rows, styles.panels]}>
      {group.bullets.map((bullet, index) => (
        <FeaturesSection key={index} {...bullet} style={styles.panel} />
      ))}
    </View>
  </LinearGradient>
);

const styles = StyleSheet.create({
  header: { paddingTop: DP._12, paddingHorizontal: DP._16, paddingBottom: DP._24 },
  title: { fontSize: DP._18, color: Color.DARK_BLUE_GREY_44 },
  subTitle: { fontSize: DP._14, color: Color.DARK_BLUE_GREY_44 },
  rule: { height: DP._1, backgroundColor: Color.GREY_70_15 },
  waiting: { padding: DP._40, alignItems: 'center' },
  page: { paddingBottom: DP._40 },
  terms: { paddingTop: DP._16, paddingRight: DP._16, paddingLeft: DP._16, paddingBottom: DP._40 },
  promise: { padding: DP._16 },
  groupTitle: { marginBottom: DP._16, fontSize: DP._16, color: Color.DARK_BLUE_GREY_44 },
  rows: { gap: DP._15 },
  note: { fontSize: DP._12, color: Color.BLACK_21_50 },
  guaranteeTitle: {
    paddingTop: DP._16,
    paddingHorizontal: DP._16,
    fontSize: DP._16,
    color: Color.WHITE,
  },
  panels: { paddingVertical: DP._15, paddingHorizontal: DP._8 },
  panel: { padding: DP._8, borderRadius: DP._12, backgroundColor: Color.DARK_GREY_BLUE_OPACITY },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: DP._15,
    backgroundColor: Color.WHITE,
  },
  linkText: { fontSize: DP._14, color: Color.LINK },
});

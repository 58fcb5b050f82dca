import { FImage } from '@tarvilo/ui-kit';
import { type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FBottomSheet, FRenderHTML, type SheetHandle } from '#/core/components';
import { DP } from '#/core/constants';
import { type PaymentOffer } from '#/state/property/types';

interface TermsSheetProps {
  ref: Ref<SheetHandle>;
  offer: PaymentOffer;
}

export function TermsSheet({ ref, offer }: TermsSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const { offerDescription = '', tncIconUrl } = offer;
  return (
    <FBottomSheet ref={ref} name="Terms of the offer">
      <View style={{ paddingBottom: bottom || DP._24 }}>
        <ScrollView style={styles.terms}>
          {!!tncIconUrl && (
            <FImage source={{ uri: tncIconUrl }} resizeMode="contain" style={styles.picture} />
          )}
          <FRenderHTML source={{ html: offerDescription }} />
        </ScrollView>
      </View>
    </FBottomSheet>
  );
}

const styles = StyleSheet.create({
  terms: { height: DP.match_height / 1.7, paddingHorizontal: DP._16 },
  picture: { width: DP._74, height: DP._40, marginBottom: DP._12 },
});

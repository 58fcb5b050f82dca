import { Button, FImage, FText, SafeAreaHOC } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet } from 'react-native';
import { ImageConst } from '#/lib/images/imageConst';
import { FORCE_UPGRADE } from '#/lib/texts/literals/forceUpgrade';
import { Color } from '#/lib/theme/color';
import { openAppMarketPlace } from '#/lib/utils/openAppMarketPlace';

/** Shown when the server no longer supports this version. The guest cannot return to the app. */
export function ForceUpgradeScreen() {
  return (
    <SafeAreaHOC disableBottom barBackgroundColor={Color.TWILIGHT_BLUE}>
      {/* Rendered first, so that the button is on top of it on small screens. */}
      <FImage source={ImageConst.splashBuilding()} resizeMode="cover" style={styles.building} />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <FImage source={ImageConst.icRocket()} width={72} height={72} resizeMode="contain" />
        <FText role="heading" type="bold" style={styles.title}>
          {FORCE_UPGRADE.APP_UPDATE_REQUIRED}
        </FText>
        <FText style={styles.text}>{FORCE_UPGRADE.UPDATE_MESSAGE}</FText>
        <Button
          textFont="medium"
          activeOpacity={0.8}
          onPress={openAppMarketPlace}
          style={styles.button}
        >
          {FORCE_UPGRADE.UPDATE_NOW}
        </Button>
      </ScrollView>
    </SafeAreaHOC>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { marginTop: 24, fontSize: 20, color: Color.WHITE },
  text: {
    marginTop: 12,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: Color.WHITE_07,
  },
  button: { marginTop: 32, paddingHorizontal: 40 },
  building: { position: 'absolute', left: 0, right: 0, bottom: 0, aspectRatio: 2, opacity: 0.5 },
});

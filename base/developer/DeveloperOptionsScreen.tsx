/*
 * Lays out the developer tools: a header, the build facts, a row of tabs and the one panel that
 * the `panel` state names. A stored flag is read after the first render and decides between two
 * layouts: with it the header gains the sign-out button, and without it the configuration tab and
 * the update row appear. Until the read answers, the screen shows the layout without the flag.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsEventsStack } from '../analytics/AnalyticsEventsStack';
import { StorageKey } from '../storage/StorageKey';
import { StorageService } from '../storage/StorageService';
import { DEVELOPER_OPTIONS } from '../strings/BaseStrings';
import { AnalyticLogger } from './AnalyticLogger';
import { colors } from './colors';
import { ConfigLogger } from './ConfigLogger';
import { FramedButton } from './FramedButton';
import { InformationBlock } from './InformationBlock';
import { NetworkLog } from './NetworkLog';
import { SwitchButton } from './SwitchButton';
import { type DOprops } from './types';

/**
 * The caller may have no data to spread, so every field taken from `DOprops` is optional.
 */
interface DeveloperOptionsScreenProps extends Partial<Omit<DOprops, 'position'>> {
  toggleModal: () => void;
}

const { NETWORK, ANALYTICS, CONFIG } = DEVELOPER_OPTIONS;
/**
 * These strings are compared with the state and used as tab keys, so the three must differ.
 */
type Panel = typeof NETWORK | typeof ANALYTICS | typeof CONFIG;

const wideTouch = { top: 20, bottom: 20, left: 50, right: 20 };

export function DeveloperOptionsScreen({ toggleModal, ...data }: DeveloperOptionsScreenProps) {
  const [panel, setPanel] = useState<Panel>(NETWORK);
  const [isAuthorized, setIsAuthorized] = useState(false);

  // Runs once per mount. A missing flag arrives as the default null and counts as false.
  useEffect(() => {
    StorageService.get(StorageKey.IS_USER_AUTHORIZED, null).then((stored) =>
      setIsAuthorized(Boolean(stored)),
    );
  }, []);

  const switches: { text: string; shows: Panel }[] = [
    { text: DEVELOPER_OPTIONS.NETWORK_LOG, shows: NETWORK },
    { text: DEVELOPER_OPTIONS.ANALAYTICS_LOG, shows: ANALYTICS },
  ];
  // The array is new on each render, so this push cannot add the tab twice.
  if (!isAuthorized) switches.push({ text: DEVELOPER_OPTIONS.CONFIGURATION, shows: CONFIG });

  // Each panel scrolls by itself, because the request viewer does not work inside a ScrollView.
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <FramedButton
          text={DEVELOPER_OPTIONS.CLOSE}
          color={colors.white}
          hitSlop={wideTouch}
          onPress={toggleModal}
        />
        <Text role="heading" style={styles.title}>
          {DEVELOPER_OPTIONS.DEVELOPER_OPTIONS}
        </Text>
        {isAuthorized && (
          <FramedButton
            text={DEVELOPER_OPTIONS.LOGOUT}
            color={colors.white}
            hitSlop={wideTouch}
            onLongPress={() => {
              // Closing does not depend on `logout`, which may be absent. The handler sits on the
              // long press, so a short tap does nothing.
              data.logout?.();
              toggleModal();
            }}
          />
        )}
      </View>
      <InformationBlock {...data} isAuthorized={isAuthorized} />
      <View role="tablist" style={styles.switches}>
        {switches.map(({ text, shows }) => (
          <SwitchButton
            key={shows}
            text={text}
            isSelected={shows === panel}
            onPress={() => setPanel(shows)}
          />
        ))}
      </View>
      {panel === NETWORK && <NetworkLog />}
      {panel === ANALYTICS && <AnalyticLogger eventData={AnalyticsEventsStack.getEvents()} />}
      {panel === CONFIG && <ConfigLogger {...data} />}
    </View>
  );
}

/**
 * The screen fills its parent, which leaves the open panel the height below the tabs.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: colors.navy,
  },
  title: { flex: 1, fontWeight: '500', color: colors.white },
  switches: {
    flexDirection: 'row',
    marginTop: 16,
    marginHorizontal: 16,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.frame,
  },
});

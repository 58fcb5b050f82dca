/*
 * Lets a developer pick a server address, a tenant token and a payment key, and holds the picks in
 * component state until the save button is pressed. The state starts from what `AppInfoLayer`
 * reports, and the text field and radio buttons change only that state. Saving empties the storage
 * and then writes the three values, so the order of the calls in `submitUrl` matters.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { AppInfoLayer } from '../config/AppInfoLayer';
import { showAlert } from '../platform/showAlert';
import { StorageKey } from '../storage/StorageKey';
import { StorageService } from '../storage/StorageService';
import { DEVELOPER_OPTIONS } from '../strings/BaseStrings';
import { colors } from './colors';
import { RadioButton } from './RadioButton';
import { Touchable } from './Touchable';
import { type DOprops } from './types';

/**
 * A token pair that is absent hides its section, but the value read on mount stays in the state
 * and is still saved.
 */
type ConfigLoggerProps = Partial<Pick<DOprops, 'envUrls' | 'tenantToken' | 'paymentToken'>>;

/** Chooses the server, token and key that the next start of this debug build uses. */
export function ConfigLogger({ envUrls = [], tenantToken, paymentToken }: ConfigLoggerProps) {
  // The getters themselves are passed, so React calls them once, on mount, and later renders keep
  // the edits.
  const [host, setHost] = useState(AppInfoLayer.getApiHost);
  const [tenant, setTenant] = useState(AppInfoLayer.getTenantToken);
  const [paymentKey, setPaymentKey] = useState(AppInfoLayer.getRazorPayToken);

  const submitUrl = async () => {
    // Returning before the deletion keeps the stored data when a required field is empty. An empty
    // payment key does not stop the save.
    if (host === '' || tenant === '') return;
    // Delete all stored data, because it belongs to the old server.
    await StorageService.clearAll();
    // These writes must follow the deletion, which would otherwise remove them too.
    await StorageService.set(StorageKey.ACTIVE_HOST, host);
    await StorageService.set(StorageKey.ACTIVE_TENANT_TOKEN, tenant);
    await StorageService.set(StorageKey.ACTIVE_RAZORPAY_KEY, paymentKey);
    // Reached only after the writes have resolved, so a failed write shows no relaunch message.
    showAlert(DEVELOPER_OPTIONS.RELAUNCH_APP_NOW);
  };

  // The field and the radio buttons share `host`, so typing exactly one of `envUrls` also selects
  // its button, while one extra slash selects none.
  return (
    <View style={styles.panel}>
      <ScrollView bounces={false} contentContainerStyle={styles.sections}>
        <Section title={DEVELOPER_OPTIONS.ENVIRONMENT_URL}>
          <TextInput
            aria-label={DEVELOPER_OPTIONS.ENVIRONMENT_URL}
            value={host ?? ''}
            onChangeText={setHost}
            autoCapitalize="none"
            autoCorrect={false}
            inputMode="url"
            style={[styles.frame, styles.input]}
          />
          {envUrls.map((address) => (
            <RadioButton
              key={address}
              value={address}
              selected={address === host}
              onPress={setHost}
            />
          ))}
        </Section>
        {tenantToken && (
          <Section title={DEVELOPER_OPTIONS.TENANT_TOKEN}>
            <TokenChoice tokens={tenantToken} chosen={tenant} onChoose={setTenant} />
          </Section>
        )}
        {paymentToken && (
          <Section title={DEVELOPER_OPTIONS.PAYMENT_TOKEN}>
            <TokenChoice tokens={paymentToken} chosen={paymentKey} onChoose={setPaymentKey} />
          </Section>
        )}
      </ScrollView>
      <Touchable onPress={submitUrl} style={styles.save}>
        <Text style={styles.saveText}>{DEVELOPER_OPTIONS.SAVE_INFO}</Text>
      </Touchable>
    </View>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View role="radiogroup" aria-label={title} style={styles.section}>
      <Text style={styles.heading}>{title}</Text>
      {children}
    </View>
  );
}

/**
 * `tokens` takes its type from the tenant pair but also receives the payment pair, so both need
 * `prod` and `debug`.
 */
interface TokenChoiceProps {
  tokens: DOprops['tenantToken'];
  chosen: string | undefined;
  onChoose: (token: string) => void;
}

function TokenChoice({ tokens, chosen, onChoose }: TokenChoiceProps) {
  // The titles serve as keys, so the two rows stay distinct for React even when both tokens are
  // equal.
  const choices = [
    { title: DEVELOPER_OPTIONS.PRODUCTION, value: tokens.prod, bottomBorder: true },
    { title: DEVELOPER_OPTIONS.DEBUG, value: tokens.debug },
  ];
  return (
    <View style={styles.frame}>
      {choices.map((choice) => (
        <RadioButton
          key={choice.title}
          {...choice}
          masked
          selected={choice.value === chosen}
          onPress={onChoose}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, padding: 16, gap: 16 },
  sections: { gap: 12 },
  section: { gap: 8 },
  heading: { fontSize: 16, fontWeight: 'bold', color: colors.navy },
  frame: { borderWidth: 1, borderColor: colors.lightGrey, borderRadius: 4 },
  input: { padding: 8, fontSize: 16 },
  save: { padding: 12, borderRadius: 24, backgroundColor: colors.yellow },
  saveText: { textAlign: 'center', fontSize: 16, fontWeight: '500' },
});

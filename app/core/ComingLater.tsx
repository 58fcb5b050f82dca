import { useRoute } from '@react-navigation/native';
import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { SafeAreaWrapper } from './components/SafeAreaWrapper';
import { pageTitles } from './navigation/pageTitles';
import { type ScreenName, TABS } from './navigation/routes';

const tabNames: string[] = Object.values(TABS);

/** Stands where a feature is not built yet, and says so. */
export default function ComingLater() {
  const { name } = useRoute();
  return (
    <SafeAreaWrapper
      headerTitle={tabNames.includes(name) ? undefined : pageTitles[name as ScreenName]}
    >
      <View style={styles.page}>
        <FText>This page is not built yet.</FText>
      </View>
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

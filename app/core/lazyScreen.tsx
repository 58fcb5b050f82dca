import { type ComponentType, Suspense } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { lazyPart } from './components/lazyPart';

type Screen = ComponentType<object>;

/** A screen that is fetched when it is first opened, so that starting the app loads only the first. */
export function lazyScreen(load: () => Promise<{ default: Screen }>): Screen {
  const Loaded = lazyPart(load);
  return function LazyScreen(props) {
    return (
      <Suspense fallback={<ActivityIndicator style={styles.waiting} />}>
        <Loaded {...props} />
      </Suspense>
    );
  };
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });

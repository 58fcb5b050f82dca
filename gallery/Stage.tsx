import { Component, type PropsWithChildren } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { samples } from './samples';

/**
 * One component in its states, as high as the window: some components fill or cover their parent,
 * which a scroll view would not let them do.
 */
export function Stage({ name }: { name: string }) {
  const Sample = samples[name];
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <main className="stage">
          <Failure>{Sample ? <Sample /> : <p>There is no sample of {name} yet.</p>}</Failure>
        </main>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/** Keeps a component that fails from taking the page along. */
class Failure extends Component<PropsWithChildren, { error?: unknown }> {
  override state = { error: undefined };

  static getDerivedStateFromError = (error: unknown) => ({ error });

  override render() {
    const { error } = this.state;
    return error === undefined ? this.props.children : <p role="alert">{String(error)}</p>;
  }
}

import { Component, type PropsWithChildren } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { samples } from './samples';

/**
 * Shows one component in its states. The stage is as high as the window, because some components
 * fill or cover their parent. In a scroll view they could not do so.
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

/** An error boundary: if a component fails, the page shows its error instead. */
class Failure extends Component<PropsWithChildren, { error?: unknown }> {
  override state = { error: undefined };

  static getDerivedStateFromError = (error: unknown) => ({ error });

  override render() {
    const { error } = this.state;
    return error === undefined ? this.props.children : <p role="alert">{String(error)}</p>;
  }
}

import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { reportError } from '#/lib/services/reportError';
import { dropStoredAnswers } from '#/state/app/slice';
import { store } from '#/state/store/storeRef';

interface ErrorBoundaryProps extends PropsWithChildren {
  /** Stands in the place of content that cannot be drawn. */
  renderFailure: (tryAgain: () => void) => ReactNode;
  /** The record that is drawn. With another one the content gets a new chance. */
  of?: unknown;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  of?: unknown;
}

/** Keeps an odd record from taking away more than the content of this boundary. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasFailed: false, of: this.props.of };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ of }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return of === state.of ? null : { hasFailed: false, of };
  }

  override componentDidCatch(error: unknown) {
    reportError('Content could not be drawn', error);
  }

  tryAgain = () => {
    // The odd record may be a stored one, and would be there again at every start.
    store.dispatch(dropStoredAnswers());
    this.setState({ hasFailed: false });
  };

  override render() {
    return this.state.hasFailed ? this.props.renderFailure(this.tryAgain) : this.props.children;
  }
}

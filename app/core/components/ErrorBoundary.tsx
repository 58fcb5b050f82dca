import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { reportError } from '#/lib/services/reportError';
import { dropStoredAnswers } from '#/state/app/slice';
import { store } from '#/state/store/storeRef';

interface ErrorBoundaryProps extends PropsWithChildren {
  /** Renders what replaces the content after an error. */
  renderFailure: (tryAgain: () => void) => ReactNode;
  /**
   * The record that the content shows. If the content has failed, it is rendered again when this
   * record changes.
   */
  of?: unknown;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  of?: unknown;
}

/**
 * If the content throws while rendering, shows `renderFailure` instead, so that the rest of the
 * page keeps working.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasFailed: false, of: this.props.of };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ of }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return of === state.of ? null : { hasFailed: false, of };
  }

  override componentDidCatch(error: unknown) {
    reportError('Content threw an error while rendering', error);
  }

  tryAgain = () => {
    // The error may come from a malformed record in storage. Delete the stored answers, otherwise
    // the error returns at every launch.
    store.dispatch(dropStoredAnswers());
    this.setState({ hasFailed: false });
  };

  override render() {
    return this.state.hasFailed ? this.props.renderFailure(this.tryAgain) : this.props.children;
  }
}

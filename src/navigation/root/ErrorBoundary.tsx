import { Component, type ReactNode } from 'react';
import { ErrorFallbackComponent } from './ErrorFallbackComponent';

interface Props {
  report: (error: Error) => void;
  children: ReactNode;
}

/** Puts a message in the place of a tree that can't be drawn, with a way to draw it again. */
export class ErrorBoundary extends Component<Props, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError = (error: Error) => ({ error });

  override componentDidCatch(error: Error) {
    this.props.report(error);
  }

  resetError = () => this.setState({ error: undefined });

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return <ErrorFallbackComponent error={error} resetError={this.resetError} />;
  }
}

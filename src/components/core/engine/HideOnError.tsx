import { Component, type ReactNode } from 'react';
import { errorService } from '@/platform/errorService';

interface Props {
  /** The record that is drawn; a new one gets a new chance. */
  record: unknown;
  /** Names the piece in the report. */
  name: string;
  children?: ReactNode;
}
interface State {
  record: unknown;
  hasFailed: boolean;
}

/** Hides a piece of the design that can't be drawn, so that the rest of the screen stays. */
export class HideOnError extends Component<Props, State> {
  override state: State = { record: this.props.record, hasFailed: false };

  static getDerivedStateFromProps({ record }: Props, state: State): State | null {
    return record === state.record ? null : { record, hasFailed: false };
  }

  static getDerivedStateFromError(): Partial<State> {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    errorService.report({ error, tags: { design_piece: this.props.name } });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

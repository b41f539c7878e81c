import { errorService } from '@/platform/errorService';
import { App } from './App';
import { ErrorBoundary } from './ErrorBoundary';

/** For errors in what stands around the app itself. */
const reportCrash = ({ name, message }: Error) =>
  errorService.report({ error: new Error(`[${name}] - v3`), transaction: message });

/**
 * The app's code loads when this is drawn. A fault in it is for the boundary around this: else the phone ends the app at
 * once, before a report has left it.
 */
const WholeApp = () => <App />;

/** The phone may start the script for a push message alone: then there is nobody to draw for. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  if (isHeadless) return null;
  return (
    <ErrorBoundary report={reportCrash}>
      <WholeApp />
    </ErrorBoundary>
  );
}

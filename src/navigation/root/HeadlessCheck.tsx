import { errorService } from '@/platform/errorService';
import { App } from './App';
import { ErrorBoundary } from './ErrorBoundary';

/** For errors in what stands around the app itself. */
const reportCrash = ({ name, message }: Error) =>
  errorService.report({ error: new Error(`[${name}] - v3`), transaction: message });

/** The phone may start the script for a push message alone: then there is nobody to draw for. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  if (isHeadless) return null;
  return (
    <ErrorBoundary report={reportCrash}>
      <App />
    </ErrorBoundary>
  );
}

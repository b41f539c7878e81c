import { WebPageRoom } from '@/components/screen/WebPageRoom';
import { Apology } from '@/components/ui/Apology';
import { Webview } from '@/components/ui/Webview';
import { useParams } from '@/routing/useParams';
import { webAddress } from '@/utils/addressKind';

/** Where a parcel is, on the page of its carrier. */
export function TrackingShippingScreen() {
  const url = webAddress(useParams('TrackingShippingScreen').url ?? '');
  return url ? (
    <WebPageRoom>
      <Webview source={{ uri: url }} />
    </WebPageRoom>
  ) : (
    <Apology />
  );
}

import { WebPageRoom } from '@/components/screen/WebPageRoom';
import { openAbove } from '@/components/ui/RenderHTML/followLink';
import { Webview } from '@/components/ui/Webview';
import { useParams } from '@/routing/useParams';
import { shopSite } from '@/stores/shopInfo';
import { useTheme } from '@/theme/theme';
import { htmlPage } from './htmlPage';

/** A merchant's HTML, such as a product's description, as a page in the shop's font. */
export function CustomHTMLScreen() {
  const { html = '' } = useParams('CustomHTMLScreen');
  const { user_font } = useTheme().theme;
  return (
    <WebPageRoom>
      <Webview
        source={{ html: htmlPage(html, user_font), baseUrl: shopSite() }}
        onShouldStartLoadWithRequest={openAbove}
      />
    </WebPageRoom>
  );
}

import { useRoute } from '@react-navigation/native';

/** What screens are opened with. A screen adds its line here when it reads its parameters. */
export interface RouteParams {
  CustomHTMLScreen: { html: string; title: string };
  ExternalLinkScreen: { url: string; title: string };
  WebviewDeepLink: { url: string };
  WebviewScreen: { url: string };
}

/** The parameters of the screen that asks. A link may lack any of them. */
export const useParams = <Name extends keyof RouteParams>(_screen: Name) =>
  (useRoute().params ?? {}) as Partial<RouteParams[Name]>;

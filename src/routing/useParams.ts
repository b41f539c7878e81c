import { useRoute } from '@react-navigation/native';
import type { ParamsOf, RouteParams } from './routeParams';

/** The parameters of the screen that asks. A link may lack any of them. */
export const useParams = <Name extends keyof RouteParams>(_screen: Name) =>
  (useRoute().params ?? {}) as ParamsOf<Name>;

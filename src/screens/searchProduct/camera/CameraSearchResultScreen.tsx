import { useParams } from '@/routing/useParams';
import { CameraSearchingView } from './CameraSearchingView';

/** The wait for what is on a photo. */
export function CameraSearchResultScreen() {
  return <CameraSearchingView imageUri={useParams('CameraSearchResultScreen').imageUri} />;
}

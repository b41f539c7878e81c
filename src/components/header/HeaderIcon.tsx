import { usePicture } from '@/components/tabBar/usePicture';
import { Icon, type IconProps } from '@/components/ui/Icon';

/** The icon of a header's button. Ours stands in for the merchant's own until it is there, and where it can't be had. */
export function HeaderIcon({ url, ...ours }: IconProps) {
  const picture = usePicture(url ? [url] : []);
  return <Icon {...ours} {...(picture && { name: undefined, xml: picture })} />;
}

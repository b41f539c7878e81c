import { useEffect, useState } from 'react';
import { fetchCached, SVGCacheService } from '@/services/design/SVGCacheService';
import { SvgText, type SvgTextProps } from '../SvgText';

interface CachedIconProps {
  url: string;
  iconColor?: string;
  xmlSize?: { width: number; height: number };
  xmlProps?: Omit<SvgTextProps, 'xml'>;
}

/** An SVG picture by its address. The earlier one stays until the new one is there. */
export function CachedIcon({ url, iconColor, xmlSize, xmlProps }: CachedIconProps) {
  const [picture, setPicture] = useState(() => ({ url, xml: SVGCacheService.getSvg(url) }));
  const isLoaded = picture.url === url && picture.xml !== undefined;

  // Without a list of dependencies on purpose: what failed is tried again with the next drawing.
  useEffect(() => {
    if (isLoaded) return undefined;
    let isWanted = true;
    fetchCached(url).then(
      // an empty answer is as little a picture as an error page, and has to be reported like one
      (text) => isWanted && setPicture({ url, xml: text || ' ' }),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  });

  return (
    <SvgText xml={picture.xml} fill={iconColor} color={iconColor} {...xmlSize} {...xmlProps} />
  );
}

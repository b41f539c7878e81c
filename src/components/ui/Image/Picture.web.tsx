import type { ImageLoadEventData } from 'expo-image';
import { useState, type CSSProperties } from 'react';
import type { Picture as Phone } from './Picture';

/** Plain `<img>` elements: those of expo-image measure themselves and draw twice, which long pages feel. */
export const Picture: typeof Phone = ({
  source,
  placeholder,
  contentFit,
  transition,
  accessibilityLabel,
  onLoad,
  onError,
}) => {
  const address = (typeof source === 'object' && source?.uri) || undefined;
  const [{ shown, before }, setShown] = useState<{ shown?: string; before?: string }>({
    before: placeholder,
  });
  const layers = [...new Set([before, shown, address])].filter((layer) => layer !== undefined);
  const draw = (layer: string) =>
    layer === address ? (
      <img
        key={layer}
        src={layer}
        alt={accessibilityLabel}
        draggable={false}
        onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
          setShown({ shown: layer, before: shown ?? before });
          const loaded = { url: layer, width, height, mediaType: null };
          onLoad?.({ cacheType: 'none', source: loaded } satisfies ImageLoadEventData);
        }}
        onError={() => onError?.({ error: 'The picture failed to load' })}
        onTransitionEnd={() => setShown({ shown: layer })}
        style={{
          ...full,
          objectFit: contentFit,
          opacity: shown === layer ? 1 : 0,
          transition: `opacity ${Number(transition) || 0}ms`,
        }}
      />
    ) : (
      <img key={layer} src={layer} alt="" style={{ ...full, objectFit: contentFit }} />
    );
  return <>{layers.map(draw)}</>;
};

const full: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

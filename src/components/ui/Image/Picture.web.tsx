import type { ImageLoadEventData } from 'expo-image';
import { useId, useState, type CSSProperties } from 'react';
import type { Picture as Phone } from './Picture';

/** Plain `<img>` elements: those of expo-image measure themselves and draw twice, which long pages feel. */
export const Picture: typeof Phone = ({
  source,
  placeholder,
  contentFit,
  transition,
  accessibilityLabel,
  tintColor,
  testID,
  onLoad,
  onError,
}) => {
  const address = (typeof source === 'object' && source?.uri) || undefined;
  const [{ shown, before }, setShown] = useState<{ shown?: string; before?: string }>({
    before: placeholder,
  });
  const layers = [...new Set([before, shown, address])].filter((layer) => layer !== undefined);
  const tintId = useId();
  const look = {
    ...full,
    objectFit: contentFit,
    filter: tintColor ? `url(#${tintId})` : undefined,
  };
  const draw = (layer: string) =>
    layer === address ? (
      <img
        key={layer}
        src={layer}
        alt={accessibilityLabel}
        data-testid={testID}
        draggable={false}
        onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
          setShown({ shown: layer, before: shown ?? before });
          const loaded = { url: layer, width, height, mediaType: null };
          onLoad?.({ cacheType: 'none', source: loaded } satisfies ImageLoadEventData);
        }}
        onError={() => onError?.({ error: 'The picture failed to load' })}
        onTransitionEnd={() => setShown({ shown: layer })}
        style={{
          ...look,
          opacity: shown === layer ? 1 : 0,
          transition: `opacity ${Number(transition) || 0}ms`,
        }}
      />
    ) : (
      <img key={layer} src={layer} alt="" style={look} />
    );
  return (
    <>
      {tintColor && <Tint id={tintId} color={tintColor} />}
      {layers.map(draw)}
    </>
  );
};

/** Paints whatever isn't clear; a mask would need the leave of the picture's server. */
const Tint = ({ id, color }: { id: string; color: string }) => (
  <svg aria-hidden width={0} height={0} style={full}>
    <filter id={id} colorInterpolationFilters="sRGB">
      <feFlood floodColor={color} />
      <feComposite in2="SourceAlpha" operator="in" />
    </filter>
  </svg>
);

const full: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

import {
  domNodeToHTMLString,
  useContentWidth,
  type CustomMixedRenderer,
  type TNode,
} from '@native-html/render';
import { useState } from 'react';
import { View } from 'react-native';
import { isOnCdn, withWidth } from '../Image/sizedAddress';
import { SvgText } from '../SvgText';
import { ZoomableImage } from '../ZoomableImage';
import { pointsOf, sizeOf } from './sizeOf';

const isInLink = ({ parent }: TNode): boolean =>
  parent !== null && (parent.tagName === 'a' || isInLink(parent));

/** A picture in its own size, or as wide as the text when it is larger. */
export const Picture: CustomMixedRenderer = ({ tnode, style }) => {
  const { src: address = '', alt, width, height } = tnode.attributes;
  const whole = useContentWidth();
  const [natural, setNatural] = useState({ width: whole, height: 0 });
  const [across, down] = [pointsOf(width), pointsOf(height)];
  const isCentred =
    style.marginLeft === 'auto' || tnode.styles.nativeTextFlow.textAlign === 'center';

  const wish = sizeOf(style.width ?? width) ?? Math.min(natural.width, whole);
  const tallest =
    pointsOf(style.maxHeight, sizeOf(style.width) ? undefined : style.height) ?? Infinity;
  const widest = Math.min(
    pointsOf(style.maxWidth) ?? Infinity,
    natural.height ? (tallest * natural.width) / natural.height : Infinity,
  );
  return (
    // phones take a picture's height from the width that it asks for, though it may not get it
    <View
      style={{
        width: widest < (typeof wish === 'number' ? wish : whole) ? widest : wish,
        maxWidth: '100%',
        marginVertical: 8,
        alignSelf: isCentred ? 'center' : undefined,
      }}
    >
      <ZoomableImage
        disabled={natural.width <= whole || isInLink(tnode)}
        // the width that a merchant's editor wrote was meant for a website
        source={isOnCdn(address) ? withWidth(address) : address}
        alt={alt}
        autoResizeImage
        ratioBackup={across && down ? across / down : 16 / 9}
        style={{ width: '100%' }}
        onLoad={({ source }) => setNatural(source)}
      />
    </View>
  );
};

// the parser writes all names in small letters, and SVG knows them by their capitals
const NAMES =
  'viewBox preserveAspectRatio linearGradient radialGradient gradientUnits gradientTransform clipPath'.split(
    ' ',
  );
const withCapitals = (svg: string) =>
  NAMES.reduce((text, name) => text.replaceAll(name.toLowerCase(), name), svg);
// on a dark page black lines would be lost
const inInk = (svg: string) => svg.replace(/"(#000(000)?|black)"/gi, '"currentColor"');

/** An icon or a drawing; what is black in it takes the colour of the words. */
export const Drawing: CustomMixedRenderer = ({ tnode, style }) => {
  const { width, height, fill, viewbox = '' } = tnode.attributes;
  const [, , across = 1, down = 1] = viewbox.split(/[\s,]+/).map(Number);
  const { color } = tnode.styles.nativeTextFlow;
  return (
    <View
      style={{
        width: sizeOf(style.width ?? width) ?? 24,
        height: pointsOf(style.height, height),
        aspectRatio: pointsOf(style.height, height) ? undefined : across / down || 1,
        maxWidth: '100%',
      }}
    >
      <SvgText
        xml={tnode.domNode ? inInk(withCapitals(domNodeToHTMLString(tnode.domNode))) : undefined}
        width="100%"
        height="100%"
        color={color}
        {...(!fill && { fill: color })}
      />
    </View>
  );
};

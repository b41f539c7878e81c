import type { Text } from '../graphql/context';
import { hosts } from '../hosts';

interface Media {
  id: string;
  media_type: 'IMAGE' | 'VIDEO' | 'CAROUSEL_ALBUM';
  media_url: string;
  thumbnail_url?: string;
  caption: Text;
  username: string;
  children_count?: number;
}

const file = (name: string) => `https://${hosts.cdn}/${name}?v=1`;
const scene = (handle: string) => file(`products/${handle}-scene.webp`);

const still = (id: number, handle: string, caption: Text): Media => ({
  id: String(id),
  media_type: 'IMAGE',
  media_url: scene(handle),
  caption,
  username: 'lindenandloft',
});

const film = (id: number, handle: string, caption: Text): Media => ({
  ...still(id, handle, caption),
  media_type: 'VIDEO',
  media_url: file(`videos/${handle}.mp4`),
  thumbnail_url: scene(handle),
});

/** Albums by the post that they belong to. */
export const albums: Record<string, Media[]> = {
  '303': [
    still(3031, 'terracotta-pot', { en: 'One.', de: 'Eins.' }),
    still(3032, 'watering-can', { en: 'Two, and a little water.', de: 'Zwei, und etwas Wasser.' }),
    still(3033, 'bud-vases', { en: 'Three.', de: 'Drei.' }),
    film(3034, 'stoneware-vase', { en: 'And one that moves.', de: 'Und eins, das sich bewegt.' }),
  ],
};

const album = (id: number, handle: string, caption: Text): Media => ({
  ...still(id, handle, caption),
  media_type: 'CAROUSEL_ALBUM',
  children_count: albums[String(id)]?.length,
});

/** What the shop posted lately. */
export const posts: Media[] = [
  film(301, 'table-lamp', {
    en: 'Ten past four, and the lamp has work to do. We have collected what helps against dark afternoons: one light behind your shoulder, one in the farthest corner, and one that flickers. The rest is tea. #slowevenings #lindenandloft',
    de: 'Zehn nach vier, und die Lampe hat zu tun. Gegen dunkle Nachmittage hilft: ein Licht hinter der Schulter, eins in der fernsten Ecke und eins, das flackert. Der Rest ist Tee. #lindenandloft',
  }),
  still(302, 'stoneware-teapot', { en: 'Second pot.', de: 'Die zweite Kanne.' }),
  album(303, 'terracotta-pot', {
    en: 'Green things, in order of size.',
    de: 'Grünes, der Größe nach.',
  }),
  still(304, 'wool-throw', { en: 'Today’s office.', de: 'Das Büro von heute.' }),
  film(305, 'ceramic-mug', { en: 'Steam.', de: 'Dampf.' }),
  still(306, 'linen-shirt', { en: 'Unironed, as intended.', de: 'Ungebügelt, mit Absicht.' }),
  still(307, 'market-basket', { en: 'Saturday.', de: 'Samstag.' }),
  still(308, 'botanical-print', { en: 'Needs no water.', de: 'Muss man nicht gießen.' }),
  still(309, 'felt-slippers', {
    en: 'Two reasons to stay in.',
    de: 'Zwei Gründe, drinnen zu bleiben.',
  }),
];

import { iconFontData } from './iconFontData';

// The font travels with the code, so that a browser has it before the first icon is drawn: a font that is still
// on its way would leave empty boxes.
const file = Uint8Array.from(atob(iconFontData), (character) => character.charCodeAt(0));
document.fonts.add(new FontFace('icomoon', file));

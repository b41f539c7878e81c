import { toDemo } from '@/platform/demo';

const shirt = toDemo('https://cdn.quenlo.test/products/linen-shirt-tan.webp?v=1');
const scene = toDemo('https://cdn.quenlo.test/products/linen-shirt-scene.webp?v=1');
const film = toDemo('https://cdn.quenlo.test/videos/linen-shirt.mp4');
const youTube = 'https://www.youtube.com/embed/abc';

const cells = (words: string[], style: string) =>
  words.map((word) => `<td style="${style}">${word}</td>`).join('');

const PASTED = `<meta charset="utf-8">
<p data-mce-fragment="1" style="margin: 0px 0px 15px; color: #000000; font-family: 'Open Sans', Arial; line-height: 1.5em; background-color: #ffffff;">
<span style="color: #000000;">A shirt for <strong>every day</strong>, washed once.</span></p>
<ul style="margin: 0px 0px 0px 18px; padding: 0px;"><li style="line-height: 14px;">Heavy cotton that holds its shape for years and years of washing</li>
<li style="line-height: 14px;"><span style="font-size: 24px;">Large letters that run over more than one line</span></li></ul>
<div style="position: absolute; left: -4px; top: 30px;" id="gtx-trans"><div class="gtx-trans-icon"></div></div>
<h5>A small heading</h5><h6>A smaller one</h6><center><font color="#ffffff">White words</font></center>`;

const WORD = `<p class="MsoNormal" style="margin-bottom: .0001pt; line-height: normal;"><b><span style="font-size: 12.0pt; color: black; background: white;">Size and fit<o:p></o:p></span></b></p>
<h1 style="font-size: 40px; line-height: 1;">A very large heading over several lines</h1>
<p><span style="font-size: 28pt;">Twenty-eight points of letters, as Word has them</span> beside small ones, which run on over more than one line</p>`;

const SHOPIFY_TABLE = `<table style="height: 126px;" width="100%"><tbody>${[
  ['<strong>Size</strong>', '<strong>Chest measured flat</strong>', '<strong>Sleeve</strong>'],
  ['S', 'Ninety-six centimetres, give or take one', '61'],
  ['M', 'One hundred and two', '62'],
]
  .map((row) => `<tr style="height: 18px;">${cells(row, 'width: 33.3333%; height: 18px;')}</tr>`)
  .join('')}</tbody></table>`;

const EXCEL_TABLE = `<table border="0" width="640" style="border-collapse: collapse; width: 480pt; height: 213px;">
<colgroup><col width="64" span="5" style="width: 48pt;"></colgroup><tbody>
<tr height="20" style="height: 15.0pt;">${cells(['Size', 'Chest (cm)', 'Waist (cm)', 'Hip (cm)', 'Length (cm)'], 'height: 15.0pt; width: 48pt; background: #000000; color: #ffffff;')}</tr>
<tr height="20" style="height: 15.0pt;"><td>S</td><td align="right">96.5</td><td align="right">84</td><td align="right">98</td><td align="right">70</td></tr></tbody></table>`;

const LAYOUT_TABLE = `<table style="width: 100%; background-color: #f5f5f5;"><tbody><tr>
<td style="width: 50%;"><img src="${shirt}" width="600" height="600"></td>
<td style="width: 50%; color: #333; padding: 40px;"><h2>Made to last</h2><p>The cloth is woven twice as thick as usual.</p></td></tr></tbody></table>
<td>A cell without a table</td><p>After it</p>`;

const PAGE_BUILDER = `<div style="display: flex; width: 1200px; max-width: 1200px; margin: 0 auto; padding: 60px 80px;">
<div style="width: 50%; min-width: 300px; padding: 0 40px; position: relative;"><h2 style="font-size: 42px; line-height: 20px; color: #fff; background: url(${scene}) center / cover;">White on a picture</h2></div>
<div style="width: 50%; height: 20px;"><p style="line-height: 32px;">A box with a height of twenty pixels, whose text is much longer than that.</p></div></div>
<div style="position: relative;"><img src="${scene}" style="width: 100%;"><div style="position: absolute; top: 50%; left: 50%; color: white; font-size: 30px;">Over the picture</div></div>
<p style="margin-left: 300px;">Far from the left side</p>`;

const FILMS = `<p>See it at work:</p><p><iframe width="560" height="315" src="${youTube}" title="A film"></iframe></p>
<div style="position: relative; padding: 56.25% 0 0 0;"><iframe style="position: absolute; top: 0; left: 0; width: 100%; height: 100%;" src="${youTube}"></iframe></div>
<p>Between</p><iframe src="${youTube}" width="100%" height="150" style="border: 0;"></iframe>
<video width="100%" controls poster="${scene}"><source src="${film}" type="video/mp4">Your browser does not play it.</video><p>After the films</p>`;

const PICTURES = `<img class="lazyload" data-src="${shirt}" width="120"><p></p>
<img class="lazyload" src="data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7" data-srcset="${scene} 300w" width="120">
<p style="text-align: center;"><img src="${shirt}" style="width: 60px; height: 60px;"></p><p><img src="${scene}" width="100%" height="auto"></p>
<ul><li><img src="${scene}" width="800" height="800"></li></ul>
<p><svg viewBox="0 0 24 24" width="24" height="24" fill="currentColor"><path d="M12 2L2 22h20z"/></svg> Vegan</p>
<svg viewBox="0 0 400 40" width="100%"><rect width="400" height="40" fill="#2a7"/></svg>`;

const COLOURS = `<p style="color: #ffffff;">White words on nothing</p>
<div style="background-color: #000000; padding: 10px;"><p style="color: #ffffff;">White on black</p></div>
<table bgcolor="#000000"><tr><td><font color="#ffffff">White on a black cell</font></td></tr></table>
<p style="background: linear-gradient(90deg, #000, #333); color: white;">White on a gradient</p>`;

/** Descriptions as merchants paste them: out of Word, Excel, other pages and page builders. */
export const DESCRIPTIONS = [
  PASTED,
  WORD,
  SHOPIFY_TABLE,
  EXCEL_TABLE,
  LAYOUT_TABLE,
  PAGE_BUILDER,
  FILMS,
  PICTURES,
  COLOURS,
];

const small = `<img src="${shirt}" width="60">`;

/** An article has lines of a fixed height, over which nothing may reach. */
export const ARTICLE = `${WORD}<p>After words ${small}</p><p>Two of them ${small}${small}</p>
<p style="text-align: center;">${small}&nbsp;</p><p><a href="/collections/living">${small}</a></p>
<figure>${small}<figcaption>What it shows</figcaption></figure><h5>A small heading</h5>${SHOPIFY_TABLE}`;

import type { Text } from '../../graphql/context';

/** A table of numbers for the description of a product. */
const table = (head: string[], rows: string[][]) =>
  `<table><thead><tr>${head.map((cell) => `<th>${cell}</th>`).join('')}</tr></thead><tbody>${rows
    .map((row) => `<tr>${row.map((cell) => `<td>${cell}</td>`).join('')}</tr>`)
    .join('')}</tbody></table>`;

const measures = [
  ['XS', '92', '68'],
  ['S', '98', '70'],
  ['M', '104', '72'],
  ['L', '112', '74'],
  ['XL', '120', '76'],
];

export const shirtDetails: Text = {
  en: `<h3>Why we like it</h3><ul><li>100% linen from flax grown in Normandy</li><li>Buttons of shell, with two to spare</li><li>Sewn in a family workshop near Porto</li></ul>
<h3>Measurements in cm</h3>${table(['Size', 'Chest', 'Length'], measures)}
<p>New to linen? Read <a href="/blogs/journal/caring-for-linen">how to care for it</a>.</p>`,
  de: `<h3>Warum wir es mögen</h3><ul><li>100 % Leinen aus Flachs von der Normandie</li><li>Knöpfe aus Muschel, mit zwei Ersatzknöpfen</li><li>Genäht in einer Familienwerkstatt bei Porto</li></ul>
<h3>Maße in cm</h3>${table(['Größe', 'Brust', 'Länge'], measures)}
<p>Neu bei Leinen? Lies, <a href="/blogs/journal/caring-for-linen">wie du es pflegst</a>.</p>`,
};

const soles = [
  ['36', '23.0'],
  ['38', '24.3'],
  ['40', '25.6'],
  ['42', '27.0'],
  ['44', '28.3'],
];

export const shoeDetails: Text = {
  en: `<p>They run true to size. Between two sizes, take the larger one.</p>${table(['Size', 'Foot in cm'], soles)}`,
  de: `<p>Sie fallen normal aus. Zwischen zwei Größen nimm die größere.</p>${table(['Größe', 'Fuß in cm'], soles)}`,
};

export const plateDetails: Text = {
  en: `<ul><li>Four plates of 27 cm</li><li>Glazed on both sides</li><li>Fits the <a href="/products/serving-bowl">serving bowl</a></li></ul>`,
  de: `<ul><li>Vier Teller mit 27 cm</li><li>Beidseitig glasiert</li><li>Passt zur <a href="/products/serving-bowl">Servierschale</a></li></ul>`,
};

export const beddingDetails: Text = {
  en: table(
    ['Set', 'Cover', 'Pillowcase'],
    [
      ['Single', '140 × 200 cm', '1 × 50 × 70 cm'],
      ['Double', '200 × 200 cm', '2 × 50 × 70 cm'],
    ],
  ),
  de: table(
    ['Set', 'Bettbezug', 'Kissenbezug'],
    [
      ['Einzelbett', '140 × 200 cm', '1 × 50 × 70 cm'],
      ['Doppelbett', '200 × 200 cm', '2 × 50 × 70 cm'],
    ],
  ),
};

import type { Text } from '../graphql/context';

export interface ArticleData {
  id: number;
  handle: string;
  title: Text;
  author: string;
  publishedAt: string;
  tags: string[];
  html: Text;
}

export const blog = { id: 1, handle: 'journal', title: { en: 'Journal', de: 'Journal' } };

export const articles: ArticleData[] = [
  {
    id: 1,
    handle: 'caring-for-linen',
    title: { en: 'Caring for linen', de: 'Leinen richtig pflegen' },
    author: 'Ada Lindholm',
    publishedAt: '2025-08-14T08:00:00Z',
    tags: ['care', 'linen'],
    html: {
      en: `<p>Linen is the least demanding fabric in your wardrobe. It asks for water, air and a little patience.</p>
<h2>Three habits</h2>
<ul><li>Wash it at 40 °C, with room to move in the drum.</li><li>Shake it out and hang it up while it is still wet.</li><li>Let it be. Creases belong to linen as freckles to summer.</li></ul>
<h2>Stains</h2>
<p>Cold water first, and soon. Gall soap takes care of red wine, the sun of tomato: hang the damp cloth in the window for an afternoon and look again.</p>
<h2>With an iron, or without</h2>
<p>If you do want it smooth, iron it damp, from the inside. Our <a href="/products/linen-shirt">linen shirt</a> needs neither.</p>`,
      de: `<p>Leinen ist der genügsamste Stoff in deinem Schrank. Es möchte Wasser, Luft und ein wenig Geduld.</p>
<h2>Drei Gewohnheiten</h2>
<ul><li>Wasche es bei 40 °C und lass ihm Platz in der Trommel.</li><li>Schüttle es aus und hänge es auf, solange es noch nass ist.</li><li>Lass es in Ruhe. Falten gehören zu Leinen wie Sommersprossen zum Sommer.</li></ul>
<h2>Flecken</h2>
<p>Erst kaltes Wasser, und das bald. Um Rotwein kümmert sich Gallseife, um Tomate die Sonne: Häng den feuchten Stoff einen Nachmittag lang ins Fenster und sieh noch einmal nach.</p>
<h2>Mit Bügeleisen oder ohne</h2>
<p>Wenn du es doch glatt magst, bügle es feucht und von links. Unser <a href="/products/linen-shirt">Leinenhemd</a> braucht beides nicht.</p>`,
    },
  },
  {
    id: 2,
    handle: 'a-visit-to-the-pottery',
    title: { en: 'A visit to the pottery', de: 'Zu Besuch in der Töpferei' },
    author: 'Jonas Weber',
    publishedAt: '2025-10-03T08:00:00Z',
    tags: ['makers', 'stoneware'],
    html: {
      en: `<p>The kiln at Kettle Row is opened on Thursdays, and on Thursdays nobody takes a lunch break. Every mug comes out a little different, and every one is held to the light first.</p>
<blockquote>“A handle is right when you forget it.”</blockquote>
<p>Two people throw about ninety <a href="/products/ceramic-mug">mugs</a> a day. The glaze is mixed from four ashes, the oldest of them from the bakery next door.</p>
<h2>What stays on the shelf</h2>
<p>One mug in twelve does not pass. It leans, or it hums when you tap it. Those stay in the workshop, where everybody drinks from them, and nobody has ever asked for a straight one.</p>`,
      de: `<p>In der Kettle Row wird der Ofen donnerstags geöffnet, und donnerstags macht niemand Mittagspause. Jeder Becher kommt ein wenig anders heraus, und jeder wird zuerst gegen das Licht gehalten.</p>
<blockquote>„Ein Henkel stimmt, wenn du ihn vergisst.“</blockquote>
<p>Zwei Menschen drehen am Tag rund neunzig <a href="/products/ceramic-mug">Becher</a>. Die Glasur wird aus vier Aschen gemischt, die älteste stammt aus der Bäckerei nebenan.</p>
<h2>Was im Regal bleibt</h2>
<p>Jeder zwölfte Becher fällt durch. Er steht schief, oder er brummt, wenn man ihn antippt. Diese bleiben in der Werkstatt, wo alle aus ihnen trinken, und noch nie hat jemand nach einem geraden gefragt.</p>`,
    },
  },
  {
    id: 3,
    handle: 'light-for-dark-evenings',
    title: { en: 'Light for dark evenings', de: 'Licht für dunkle Abende' },
    author: 'Ada Lindholm',
    publishedAt: '2025-11-20T08:00:00Z',
    tags: ['living', 'light'],
    html: {
      en: `<p>One lamp lights a room. Three small ones make it a place to stay.</p>
<ol><li>Put the first where you read, a little behind your shoulder.</li><li>Put the second in the farthest corner. The room grows.</li><li>Let the third be a <a href="/products/soy-candle">candle</a>.</li></ol>
<p>Bulbs of 2,700 kelvin look like evening sun. Everything above looks like an office.</p>
<h2>And the lamp on the ceiling?</h2>
<p>Keep it for looking for things. You will be surprised how seldom you lose something.</p>`,
      de: `<p>Eine Lampe macht einen Raum hell. Drei kleine machen ihn zu einem Ort, an dem man bleibt.</p>
<ol><li>Stell die erste dorthin, wo du liest, ein wenig hinter deine Schulter.</li><li>Stell die zweite in die fernste Ecke. Der Raum wird größer.</li><li>Die dritte darf eine <a href="/products/soy-candle">Kerze</a> sein.</li></ol>
<p>Birnen mit 2.700 Kelvin sehen aus wie Abendsonne. Alles darüber sieht aus wie ein Büro.</p>
<h2>Und die Lampe an der Decke?</h2>
<p>Heb sie dir zum Suchen auf. Du wirst staunen, wie selten du etwas verlierst.</p>`,
    },
  },
];

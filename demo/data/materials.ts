import type { Text } from '../graphql/context';

/** What the goods are made of, by their tags, and how to look after them. */
export const materials: Record<string, { title: Text; care: Text }> = {
  linen: {
    title: { en: 'Linen', de: 'Leinen' },
    care: {
      en: 'Wash at 40 °C with similar colors and dry on a line. Linen grows softer with every wash.',
      de: 'Bei 40 °C mit ähnlichen Farben waschen und auf der Leine trocknen. Leinen wird mit jeder Wäsche weicher.',
    },
  },
  wool: {
    title: { en: 'Wool', de: 'Wolle' },
    care: {
      en: 'Air it overnight instead of washing. If it must be, wash by hand in cold water and dry it flat.',
      de: 'Über Nacht lüften statt waschen. Wenn es sein muss, kalt mit der Hand waschen und liegend trocknen.',
    },
  },
  cotton: {
    title: { en: 'Organic cotton', de: 'Bio-Baumwolle' },
    care: {
      en: 'Wash at 40 °C, inside out. A cool tumble dryer does no harm.',
      de: 'Auf links bei 40 °C waschen. Ein kühler Trockner schadet nicht.',
    },
  },
  stoneware: {
    title: { en: 'Stoneware', de: 'Steingut' },
    care: {
      en: 'Safe in the dishwasher and the microwave. Please no open flame.',
      de: 'Für Spülmaschine und Mikrowelle geeignet. Bitte keine offene Flamme.',
    },
  },
  wood: {
    title: { en: 'Solid wood', de: 'Massivholz' },
    care: {
      en: 'Wipe with a damp cloth and rub in a little oil twice a year.',
      de: 'Feucht abwischen und zweimal im Jahr mit etwas Öl einreiben.',
    },
  },
};

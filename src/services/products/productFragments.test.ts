import { parse, visit } from 'graphql';
import { useAppDesignStore, type DesignScreen } from '@/stores/appDesign';
import { productFragment, queryCollection } from './productFragments';

/** The metafields that a GraphQL text asks for. */
function metafieldsOf(text: string) {
  const names: string[] = [];
  visit(parse(text), {
    ObjectValue: ({ fields }) =>
      void names.push(fields.map(({ value }) => 'value' in value && value.value).join(' / ')),
  });
  return names;
}

const screen = (settings: DesignScreen['settings']) =>
  ({ id: 1, type: 'home', default: true, settings }) as DesignScreen;

test('the names of a design are asked for as they are, quotation marks included', () => {
  const metafields = [
    { namespace: 'care "tips"', key: 'wash\\dry' },
    { namespace: 'custom' },
    { namespace: '', key: 'size' },
    null,
    { namespace: 'custom', key: 'origin' },
  ];
  useAppDesignStore.setState({
    product_detail: [screen({ metafields })],
    home: [screen({ collection_metafields: metafields })],
  });

  const own = 8; // the app's own come first
  expect(metafieldsOf(productFragment()).slice(own)).toEqual([
    'care "tips" / wash\\dry',
    'custom / origin',
  ]);
  expect(metafieldsOf(`{ collection { ${queryCollection()} } }`)).toEqual([
    'care "tips" / wash\\dry',
    'custom / origin',
  ]);
});

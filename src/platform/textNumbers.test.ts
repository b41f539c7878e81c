import './textNumbers';

const {
  create,
} = require('react-native/Libraries/ReactNative/ReactFabricPublicInstance/ReactNativeAttributePayload');
const style = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;

test.each([
  ['a size', { fontSize: 16 }, { fontSize: 16 }],
  ['one that is written', { fontSize: '16' }, { fontSize: 16 }],
  ['none, for hidden words', { fontSize: 0 }, { fontSize: 0.1 }],
  ['less than none, from a measure', { fontSize: -3 }, { fontSize: 0.1 }],
  ['one that is taken back', { fontSize: null }, { fontSize: null }],
  ['words', { fontSize: 'auto', letterSpacing: '5%' }, { fontSize: null, letterSpacing: null }],
])('what a phone gets of %s', (_case, written, sent) => {
  expect(create({ style: written }, { style })).toEqual(sent);
});

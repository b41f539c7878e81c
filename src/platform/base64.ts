// React Native brings this along for its own requests.
const { default: encode } = require('react-native/Libraries/Utilities/binaryToBase64');

export const toBase64: (bytes: Uint8Array) => string = encode;

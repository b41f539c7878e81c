const { hasUpdates } = require('./scripts/withUpdates');

const none = { platforms: { android: null, ios: null } };

// Without its settings the update client does not compile, so other builds leave it out.
module.exports = {
  dependencies: hasUpdates() ? {} : { '@code-push-next/react-native-code-push': none },
};

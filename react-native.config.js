const { withoutKeys } = require('./scripts/withAnalytics');
const { settingsFor } = require('./scripts/withUpdates');

// Without its settings the update client does not compile, so other builds leave it out.
const others = ['android', 'ios'].filter((phone) => !settingsFor(phone));
const platforms = Object.fromEntries(others.map((phone) => [phone, null]));
const nowhere = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies: {
    '@code-push-next/react-native-code-push': { platforms },
    ...Object.fromEntries(withoutKeys.map((name) => [name, nowhere])),
  },
};

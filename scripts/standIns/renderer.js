// React Native packs two renderers. The older one never draws in this app, but some calls still go through it: they are
// the same in the newer one, and there React groups changes by itself.
import renderer from 'react-native/Libraries/Renderer/shims/ReactFabric';

export default { ...renderer, unstable_batchedUpdates: (work, given) => work(given) };

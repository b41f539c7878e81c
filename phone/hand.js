// The person with the phone: starts the app, looks at what it draws and touches it. Stands after the app's script.
(() => {
  const { ask, callable, shown, sendEvent } = globalThis.phone;
  const wait = (time) => new Promise((done) => setTimeout(done, time));

  const textOf = ({ props, children }) => (props?.text ?? '') + children.map(textOf).join('');
  const isText = ({ view }) => view === 'RCTText';
  /** Of a stack of screens only the last can be seen. */
  const visible = ({ view, children }) =>
    view === 'RNSScreenStack' ? children.slice(-1) : children;
  const everything = (node) => [node, ...visible(node).flatMap(everything)];
  const read = () => everything(shown).filter(isText).map(textOf);

  /** Waits for a view with this text or label. */
  async function see(name) {
    for (let tries = 0; tries < 200; tries += 1) {
      const isMeant = (node) =>
        node.props?.accessibilityLabel === name || (isText(node) && textOf(node) === name);
      const found = everything(shown).find(isMeant);
      if (found) return found;
      await wait(100);
    }
    throw new Error(`"${name}" does not show. On the screen: ${read().join(' | ')}`);
  }
  async function tap(name) {
    const { tag, handle } = await see(name);
    for (const event of ['topTouchStart', 'topTouchEnd']) {
      const finger = { identifier: 0, target: tag, timestamp: Date.now(), pageX: 10, pageY: 10 };
      const touches = event === 'topTouchStart' ? [finger] : [];
      sendEvent(handle, event, { ...finger, touches, changedTouches: [finger] });
      await wait(100);
    }
  }
  /** Follows a link from outside. */
  const open = (path) => callable.RCTDeviceEventEmitter().emit('url', { url: `quenlo:/${path}` });

  phone.receive = ({ id, error = null, status, headers, url, text }) => {
    const emitter = callable.RCTDeviceEventEmitter();
    if (!error) {
      emitter.emit('didReceiveNetworkResponse', [id, status, headers, url]);
      emitter.emit('didReceiveNetworkData', [id, text]);
    }
    emitter.emit('didCompleteNetworkResponse', [id, error, false]);
  };
  /** Starts the app and does these steps. */
  phone.play = async (steps) => {
    try {
      callable
        .AppRegistry()
        .runApplication('main', { rootTag: 11, initialProps: {}, fabric: true });
      await steps({ see, tap, open });
      ask('end');
    } catch (error) {
      ask('end', { fault: String(error.message) });
    }
  };
})();

import { useState } from 'react';
import { View } from 'react-native';
import { RenderHTML } from '@/components/ui/RenderHTML';
import { Typography } from '@/components/ui/Typography';
import { Webview } from '@/components/ui/Webview';
import { SCREEN_WIDTH } from '@/config/constants';
import { toDemo } from '@/platform/demo';
import { ArticleText } from '@/screens/blog/ArticleText';
import { ARTICLE, DESCRIPTIONS } from './merchantTexts';

const picture = toDemo('https://cdn.quenlo.test/products/linen-shirt-tan.webp?v=1&width=1024');

const DESCRIPTION = `
<h2>Linen shirt</h2>
<p style="color:#111">Woven in a small mill, washed <b>twice</b>, <i>never ironed</i>. Read more in our <a href="/pages/about">workshop</a>
or <a href="javascript:top.hacked=1">here</a>.</p>
<ul><li>One pocket</li><li>Buttons of nut<ul><li>not of plastic</li></ul></li></ul>
<img src="${picture}" alt="A tan linen shirt" onload="top.hacked=2">
<table><tr><th rowspan="2">Size</th><th colspan="2">Inches</th></tr><tr><th>Chest</th><th>Length</th></tr>
<tr><td>S</td><td><p>38</p></td><td>28</td></tr><tr><td>M</td><td>40</td><td>Twenty-nine, and one more after washing</td></tr></table>
<p>Wash cold.<br>Dry flat. <svg width="20" height="20" viewBox="0 0 20 20" onload="top.hacked=3"><circle cx="10" cy="10" r="8" fill="green"/></svg></p>
<script>top.hacked = 4</script><style>p { color: red }</style>
<img src="x" onerror="top.hacked=5"><button onclick="top.hacked=6">Press</button>
<iframe src="javascript:top.hacked=7"></iframe><iframe srcdoc="<script>top.hacked=8</script>"></iframe>
<svg><script>top.hacked=9</script><foreignObject><img src="x" onerror="top.hacked=10"></foreignObject></svg>`;

const CARD = `<style>body { font: 16px sans-serif }</style><p>A page given as text</p>
<button onclick="ReactNativeWebView.postMessage('pressed')">Tell the app</button> <a href="/cart">To the cart</a>
<a href="#end">To the end</a><p id="end">The end</p>
<script>try { parent.document.title; parent.hacked = 11 } catch (e) { ReactNativeWebView.postMessage('alone') }</script>`;

const SIGN_IN = `ReactNativeWebView.postMessage(document.querySelector('h1').textContent);
  location.href = 'quenlo://authorize?code=1'; true;`;

export default function Html() {
  const [heard, setHeard] = useState<string[]>([]);
  const hear = (text: string) => setHeard((texts) => [...texts, text]);
  const refuse = ({ url }: { url: string }) => {
    hear(url);
    return false;
  };
  return (
    <View style={{ gap: 16 }}>
      <RenderHTML html={DESCRIPTION} />
      <Typography testID="heard">Heard: {heard.join(', ')}</Typography>
      <View style={{ height: 120 }}>
        <Webview
          source={{ html: CARD, baseUrl: 'https://quenlo-demo.myshopify.com' }}
          onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
          onShouldStartLoadWithRequest={refuse}
        />
      </View>
      <View style={{ height: 240 }}>
        <Webview
          source={{ uri: 'https://quenlo-demo.myshopify.com/policies/refund-policy' }}
          injectedJavaScript={SIGN_IN}
          onMessage={({ nativeEvent }) => hear(`${nativeEvent.data} at ${nativeEvent.url}`)}
          onShouldStartLoadWithRequest={refuse}
        />
      </View>
      {DESCRIPTIONS.map((html) => (
        <RenderHTML key={html} html={html} />
      ))}
      <ArticleText html={ARTICLE} width={SCREEN_WIDTH - 32} />
    </View>
  );
}

import type { Page } from 'playwright-core';

/** Enlarges what is read on the page, as a phone does for people who need it; titles grow less. */
export const enlarge = (page: Page) =>
  page.evaluate(() => {
    const texts = [...document.querySelectorAll<HTMLElement>('#root *')]
      .filter((element) => [...element.childNodes].some((node) => node instanceof Text))
      .map((element) => ({ element, ...getComputedStyle(element) }))
      .filter(({ fontFamily }) => fontFamily !== 'icomoon');
    for (const { element, fontSize, lineHeight } of texts) {
      const growth = Math.min(2, Math.max(1.2, 36 / Number.parseFloat(fontSize)));
      element.style.fontSize = `${Number.parseFloat(fontSize) * growth}px`;
      element.style.lineHeight = `${Number.parseFloat(lineHeight) * growth}px`;
    }
  });

/** The lines of text in sight, as far as the frames around them let them be seen. */
const linesOf = (page: Page) =>
  page.evaluate(() => {
    const lines = [];
    const words = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (words.nextNode()) {
      const holder = words.currentNode.parentElement!;
      const text = words.currentNode.textContent!.trim();
      if (!text || !holder.checkVisibility({ opacityProperty: true })) continue;
      let block = holder;
      while (getComputedStyle(block).display === 'inline') block = block.parentElement!;
      const letters = document.createRange();
      letters.selectNodeContents(words.currentNode);
      for (const line of letters.getClientRects()) {
        let { left, right } = line;
        let [top, bottom] = [Math.max(line.top, 0), Math.min(line.bottom, innerHeight)];
        for (let frame: Element | null = holder; frame; frame = frame.parentElement) {
          const { overflowX } = getComputedStyle(frame);
          if (overflowX === 'visible') continue;
          const box = frame.getBoundingClientRect();
          [top, bottom] = [Math.max(top, box.top), Math.min(bottom, box.bottom)];
          // a text that ends in dots, and what can be moved sideways
          const isSlider = overflowX !== 'hidden' && frame.scrollWidth > frame.clientWidth;
          if (frame !== block && !isSlider) continue;
          [left, right] = [Math.max(left, box.left), Math.min(right, box.right)];
        }
        if (right - left < 3 || bottom - top < 5) continue;
        const front = document.elementFromPoint((left + right) / 2, (top + bottom) / 2);
        const isCovered = front && !front.contains(holder) && !holder.contains(front);
        const place = [...document.querySelectorAll('*')].indexOf(block);
        if (!isCovered) lines.push({ text, place, left, right, top, bottom });
      }
    }
    return lines;
  });

/** The texts that run off the screen, and pairs of which one lies on the other. */
export async function crookedTexts(page: Page) {
  const lines = await linesOf(page);
  const width = page.viewportSize()!.width;
  return lines.flatMap((a, index) => [
    ...(a.left < -1 || a.right > width + 1 ? [`"${a.text}" runs off the screen`] : []),
    ...lines
      .slice(index + 1)
      .filter(
        (b) =>
          a.place !== b.place &&
          Math.min(a.right, b.right) - Math.max(a.left, b.left) > 2 &&
          Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top) > 6,
      )
      .map((b) => `"${a.text}" and "${b.text}" lie on each other`),
  ]);
}

/** The end of a drag with the mouse is no press on what lies below it. */
export function swallowClick() {
  const listener = new AbortController();
  const stop = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('click', stop, { capture: true, signal: listener.signal });
  // the click, if there is one, follows at once
  setTimeout(() => listener.abort());
}

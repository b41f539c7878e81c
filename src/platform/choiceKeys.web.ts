/**
 * Radio groups and tabs as people know them from other pages: the Tab key stops once, at the chosen one, and the
 * arrow keys lead from one to the next.
 */
const GROUP = '[role="radiogroup"], [role="tablist"]';
const CHOICE = '[role="radio"], [role="tab"]';

const choicesOf = (group: Element) =>
  [...group.querySelectorAll<HTMLElement>(CHOICE)].filter(
    (choice) => choice.closest(GROUP) === group && choice.ariaDisabled !== 'true',
  );
const isChosen = ({ ariaChecked, ariaSelected }: Element) =>
  ariaChecked === 'true' || ariaSelected === 'true';

/** Right before the browser looks for the next stop. */
function setTabStops() {
  for (const group of document.querySelectorAll(GROUP)) {
    const choices = choicesOf(group);
    const stop = choices.find(isChosen) ?? choices[0];
    for (const choice of choices) choice.tabIndex = choice === stop ? 0 : -1;
  }
}

const stepOf = (key: string) => {
  const forward = document.documentElement.dir === 'rtl' ? 'ArrowLeft' : 'ArrowRight';
  if (key === 'ArrowDown' || key === forward) return 1;
  return /^Arrow/.test(key) ? -1 : 0;
};

function onArrow(event: KeyboardEvent) {
  const { target, key } = event;
  const step = stepOf(key);
  const hasModifier = event.altKey || event.ctrlKey || event.metaKey || event.shiftKey;
  if (!step || hasModifier || event.defaultPrevented) return;
  if (!(target instanceof HTMLElement) || !target.matches(CHOICE)) return;
  const group = target.closest<HTMLElement>(GROUP);
  if (!group) return;
  event.preventDefault();
  const choices = choicesOf(group);
  const next = choices.at((choices.indexOf(target) + step) % choices.length);
  next?.focus();
  // a press may do more than choose, such as close the sheet: only groups that say so are chosen from at once
  if (next && next !== target && 'arrowsChoose' in group.dataset && !isChosen(next)) next.click();
}

window.addEventListener('keydown', (event) => event.key === 'Tab' && setTabStops(), true);
window.addEventListener('keydown', onArrow);

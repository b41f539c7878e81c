/** Tells whether the cart now is as the shopper wants it. */
type Save = () => Promise<boolean>;

/** What shoppers have typed or tapped and the shop has not been told yet, by what it is about. */
const open = new Map<string, { save: Save; timer?: ReturnType<typeof setTimeout> }>();
const running = new Set<Promise<boolean>>();

/** Milliseconds without another change of the same thing. */
const QUIET = 300;

function save(name: string) {
  const edit = open.get(name);
  if (!edit) return;
  clearTimeout(edit.timer);
  open.delete(name);
  const saving = edit.save().finally(() => running.delete(saving));
  running.add(saving);
}

/** Remembers how to save an edit; a newer one of the same name takes its place. */
export function holdEdit(name: string, how: Save) {
  clearTimeout(open.get(name)?.timer);
  open.set(name, { save: how });
}

/** Saves an edit when the shopper has paused, also when the screen has been left by then. */
export function saveSoon(name: string) {
  const edit = open.get(name);
  if (!edit) return;
  clearTimeout(edit.timer);
  edit.timer = setTimeout(() => save(name), QUIET);
}

/** Saves everything now. False when the shop did not take all of it, which the shopper was told. */
export async function saveEdits() {
  [...open.keys()].forEach(save);
  return (await Promise.all(running)).every(Boolean);
}

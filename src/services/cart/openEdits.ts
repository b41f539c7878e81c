type Save = () => Promise<unknown>;

/** What shoppers have typed or tapped and the shop has not been told yet, by what it is about. */
const open = new Map<string, { save: Save; timer?: ReturnType<typeof setTimeout> }>();

/** Milliseconds without another change of the same thing. */
const QUIET = 300;

async function save(name: string) {
  const edit = open.get(name);
  clearTimeout(edit?.timer);
  open.delete(name);
  await edit?.save();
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
  edit.timer = setTimeout(() => void save(name), QUIET);
}

/** Saves everything now, for who needs the cart as the shopper sees it. */
export const saveEdits = () => Promise.all([...open.keys()].map(save));

const AFTER_MARKER = /.*(?:youtu.be\/|v\/|u\/\w\/|embed\/|watch\?v=|&v=)([^#&?]*)/;

/** The video that a YouTube address of any kind names. */
export function getYoutubeId(address?: string | null) {
  const id = AFTER_MARKER.exec(address ?? '')?.[1] ?? '';
  // the id becomes a part of the player's page, so nothing else may pass for one
  return /^[\w-]{11}$/.test(id) ? id : null;
}

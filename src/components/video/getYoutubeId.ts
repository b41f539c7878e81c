const AFTER_MARKER = /.*(?:youtu.be\/|v\/|u\/\w\/|embed\/|watch\?v=|&v=)([^#&?]*)/;

/** The video that a YouTube address of any kind names. */
export function getYoutubeId(address?: string | null) {
  const id = AFTER_MARKER.exec(address ?? '')?.[1];
  return id?.length === 11 ? id : null;
}

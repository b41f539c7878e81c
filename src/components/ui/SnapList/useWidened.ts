import { useRef } from 'react';

/**
 * For the `onContentSizeChange` of a row of pages: in a phone that is unfolded they get wider, and the row would stand
 * between two of them. What else changes its size, such as pages that are drawn late, must not stop a finger.
 */
export function useWidened(pageWidth: number, standAnew: () => void) {
  const known = useRef(pageWidth);
  return () => {
    if (pageWidth !== known.current) standAnew();
    known.current = pageWidth;
  };
}

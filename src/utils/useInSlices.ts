import { useDeferredValue, useState } from 'react';
import { shallow } from 'zustand/shallow';

/**
 * What a server answered, for a list of expensive cells: React draws them piece by piece, and a finger gets its turn in
 * between. All members change together.
 */
export function useInSlices<Answer extends object>(answer: Answer): Answer {
  const [same, setSame] = useState(answer);
  if (!shallow(same, answer)) setSame(answer);
  return useDeferredValue(same);
}

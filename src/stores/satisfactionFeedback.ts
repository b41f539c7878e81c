import { createPersistStore } from './createStore';

interface SatisfactionFeedbackState {
  /** Seconds of use since the survey last showed for its time in one session … */
  sessionActive: number;
  /** … and for its time in all. */
  totalActive: number;
  /** How often it has shown. */
  frequency: number;
}

export const useSatisfactionFeedbackStore = createPersistStore<SatisfactionFeedbackState>(
  'satisfactionFeedback',
  () => ({ sessionActive: 0, totalActive: 0, frequency: 0 }),
);

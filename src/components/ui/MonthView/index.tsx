import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyComponent } from '@/utils/lazyComponent';
import type { MonthProps } from './Month';

export type { CalendarDay, DayMarking } from './Month';
export type MonthViewProps = MonthProps;

const Month = lazyComponent(() => import('./Month'));

/** Arrow row, weekday names and six weeks, so that nothing moves when the month arrives or changes. */
const ROOM = { height: 350 };

/** One month of days to press. */
export const MonthView = (props: MonthViewProps) => (
  <Suspense fallback={<View style={[ROOM, props.style]} />}>
    <Month {...props} />
  </Suspense>
);

/** Half of a day. A slot that begins before noon belongs to the morning. */
export type Period = 'AM' | 'PM';
export const PERIODS: Period[] = ['AM', 'PM'];

export const slotsIn = (period: Period, timeSlots: string[]) =>
  timeSlots.filter((slot) => slot.includes('AM') === (period === 'AM'));

/** "9:00 - 10:00" of "09:00 AM - 10:00 AM"; the half of the day is told elsewhere. */
export function formatTimeSlot(slot: string) {
  const [start = '', end] = slot.split(' - ').map((time) => time.replace(/ [AP]M/, ''));
  if (!end) return slot;
  const write = (time: string) => {
    const [hour = '', minutes = ''] = time.split(':');
    return `${time === start ? Number(hour) : hour.padStart(2, '0')}:${minutes}`;
  };
  return `${write(start)} - ${write(end)}`;
}

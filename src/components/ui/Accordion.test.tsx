import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Accordion, type AccordionProps } from './Accordion';

test.each<[string, AccordionProps, number, boolean]>([
  ['with a title it is closed at first', { title: 'Items' }, 0, false],
  ['a press opens it', { title: 'Items' }, 1, true],
  ['a second press closes it', { title: 'Items' }, 2, false],
  ['disabled, it ignores presses', { title: 'Items', disabled: true }, 1, false],
  ['without a title it is open', {}, 0, true],
  ['without a title it can still start closed', { isExpand: false }, 0, false],
])('%s', (_case, props, presses, isOpen) => {
  render(
    <Accordion {...props}>
      <Text>Linen shirt</Text>
    </Accordion>,
  );
  for (let press = 0; press < presses; press += 1) fireEvent.press(screen.getByText('Items'));
  expect(screen.queryByText('Linen shirt') !== null).toBe(isOpen);
});

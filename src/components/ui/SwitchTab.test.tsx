import { fireEvent, render, screen } from '@testing-library/react-native';
import { SwitchTab } from './SwitchTab';

test.each([
  ['another tab is reported', undefined, 'Automated', [1]],
  ['an item that agrees lets it change', () => true, 'Automated', [1]],
  ['an item that refuses keeps it', () => false, 'Automated', []],
  ['the chosen tab is not reported again', undefined, 'Manual', []],
])('%s', (_case, onPress, pressed, reported) => {
  const onChangeTab = jest.fn();
  render(
    <SwitchTab
      items={[{ title: 'Manual' }, { title: 'Automated', onPress }]}
      {...{ onChangeTab }}
    />,
  );
  fireEvent.press(screen.getByRole('tab', { name: pressed }));
  expect(onChangeTab.mock.calls.flat()).toEqual(reported);
});

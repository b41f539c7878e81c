import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Button } from './Button';
import { FormInput } from './FormInput';

const save = jest.fn();

function Form() {
  const { control, handleSubmit } = useForm({ defaultValues: { email: '', country: 'DK' } });
  return (
    <>
      <FormInput
        control={control}
        name="email"
        rules={{ required: 'Please enter your email' }}
        inputProps={{ label: 'Email' }}
      />
      <FormInput
        control={control}
        name="country"
        inputProps={{ label: 'Country', value: 'Denmark' }}
      />
      <Button title="Save" onPress={() => void handleSubmit((values) => save(values))()} />
    </>
  );
}

test('a failed rule shows its message until the field is right; a picked name shows instead of its code', async () => {
  render(<Form />);
  await act(async () => fireEvent.press(screen.getByText('Save')));
  expect(screen.getByText('Please enter your email')).toBeVisible();
  expect(save).not.toHaveBeenCalled();

  await act(async () => fireEvent.changeText(screen.getByLabelText('Email'), 'ida@shop.test'));
  expect(screen.queryByText('Please enter your email')).not.toBeOnTheScreen();
  expect(screen.getByLabelText('Country').props.value).toBe('Denmark');

  await act(async () => fireEvent.press(screen.getByText('Save')));
  expect(save).toHaveBeenCalledWith({ email: 'ida@shop.test', country: 'DK' });
});

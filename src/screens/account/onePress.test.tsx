import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { LoginScreen } from '@/components/customer/LoginScreen';
import { RegisterScreen } from '@/components/customer/RegisterScreen';
import * as lists from '@/components/ui/chooseFromList';
import * as navigation from '@/routing/navigate';
import { handleLogin } from '@/services/customer/signIn';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { AddAddressScreen } from './addresses/AddAddressScreen';
import { PersonalInformationScreen } from './profile/PersonalInformationScreen';
import { ForgotPasswordScreen } from './recovery/ForgotPasswordScreen';

const demo = useDemoShop();
jest.spyOn(navigation, 'navigate').mockImplementation();
jest
  .spyOn(lists, 'chooseFromList')
  .mockImplementation(({ data, onPress }) => void onPress(data[0]));
const email = { 'Enter your email': 'ada@quenlo.test' };
const name = { 'First name': 'Ada', 'Last name': 'Lind' };
const password = { 'Enter your password': 'demo1234' };
const place = {
  'Enter city': 'Portland',
  Address: '1 Main Street',
  'Phone number': '5035550117',
};

interface Form {
  Screen: ComponentType;
  typed: Record<string, string>;
  button: string;
  operation: string;
}
test.each<Form>([
  {
    Screen: LoginScreen,
    typed: { ...email, ...password },
    button: 'Log in',
    operation: 'customerAccessTokenCreate',
  },
  {
    Screen: RegisterScreen,
    typed: { ...name, ...password, 'Enter your email': 'nell@quenlo.test' },
    button: 'Register',
    operation: 'customerCreate',
  },
  {
    Screen: ForgotPasswordScreen,
    typed: email,
    button: 'Send recovery link',
    operation: 'customerRecover',
  },
  { Screen: PersonalInformationScreen, typed: name, button: 'Save', operation: 'customerUpdate' },
  {
    Screen: AddAddressScreen,
    typed: { ...name, ...place },
    button: 'Add address',
    operation: 'customerAddressCreate',
  },
])(
  '"$button", pressed twice, sends one $operation',
  async ({ Screen, typed, button, operation }) => {
    if (/Update|Address/.test(operation))
      await handleLogin({ email: 'ada@quenlo.test', password: 'demo1234' });
    await openScreen(Screen);
    for (const [field, text] of Object.entries(typed))
      await act(async () => fireEvent.changeText(screen.getByPlaceholderText(field), text));
    const state = screen.queryByRole('button', { name: 'State' });
    if (state) await act(async () => fireEvent.press(state));
    const press = screen.getByRole('button', { name: button });
    // an eager finger is faster than the next drawing
    await act(async () => {
      fireEvent.press(press);
      fireEvent.press(press);
    });
    await waitFor(() => expect(demo.requests({ operation })).toHaveLength(1));
    await act(() => new Promise((done) => setTimeout(done, 200)));
    expect(demo.requests({ operation })).toHaveLength(1);
  },
);

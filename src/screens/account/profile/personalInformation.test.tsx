import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { handleLogin } from '@/services/customer/signIn';
import { useUtilsStore } from '@/stores/utilsStore';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { personByEmail } from '../../../../demo/accounts/people';
import { PersonalInformationScreen } from './PersonalInformationScreen';

const demo = useDemoShop();
const ada = 'ada@quenlo.test';

test('a name that was changed elsewhere comes in, but not over what is being typed', async () => {
  useUtilsStore.setState({ isRefreshToken: true });
  await handleLogin({ email: ada, password: 'demo1234' });
  Object.assign(personByEmail(ada)!, { firstName: 'Adele', lastName: 'Holm' });
  demo.rule({ operation: 'queryCustomer', delay: 200 });
  await openScreen(PersonalInformationScreen);
  const [first, last] = ['First name', 'Last name'].map((name) => screen.getByLabelText(name));
  await act(async () => fireEvent.changeText(first!, 'Ad'));
  await waitFor(() => expect(last!.props.value).toBe('Holm'));
  expect(first!.props.value).toBe('Ad');
});

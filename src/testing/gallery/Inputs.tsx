import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { searchIcon } from '@/components/assets/firstIcons';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/CheckBox';
import { FormInput } from '@/components/ui/FormInput';
import { Icon } from '@/components/ui/Icon';
import { RadioButton } from '@/components/ui/RadioButton';
import { SwitchTab } from '@/components/ui/SwitchTab';
import { TextInput } from '@/components/ui/TextInput';

const NEEDED = { required: 'This field is required' };

function SignIn() {
  const { control, handleSubmit, reset } = useForm({ defaultValues: { email: '', password: '' } });
  return (
    <View style={{ gap: 16 }}>
      <FormInput
        control={control}
        name="email"
        rules={{
          ...NEEDED,
          pattern: { value: /^\S+@\S+\.\S+$/, message: 'Please enter a valid email address' },
        }}
        inputProps={{ label: 'Email', keyboardType: 'email-address', autoComplete: 'email' }}
      />
      <FormInput
        control={control}
        name="password"
        rules={{ ...NEEDED, minLength: { value: 5, message: 'At least 5 characters' } }}
        inputProps={{ label: 'Password', secureTextEntry: true, autoComplete: 'current-password' }}
      />
      <Button
        fullWidth
        title="Sign in"
        testID="sign-in"
        onPress={() => void handleSubmit(() => reset())()}
      />
    </View>
  );
}

export default function Inputs() {
  const [quantity, setQuantity] = useState('12');
  const [note, setNote] = useState('Please ring twice.');
  const [colour, setColour] = useState('#1A94FF');
  const [country, setCountry] = useState('Denmark');
  const [order, setOrder] = useState('newest');
  const [isAgreed, setAgreed] = useState(true);
  const [tab, setTab] = useState(0);
  return (
    <View style={{ gap: 20 }}>
      <SignIn />
      <TextInput
        placeholder="Search for candles"
        leftIcon={<Icon xml={searchIcon} />}
        onChangeValue={() => undefined}
      />
      <TextInput label="Quantity" type="number" value={quantity} onChangeValue={setQuantity} />
      <TextInput
        label="Note for the courier"
        multiline
        maxLength={80}
        showCharacterCount
        value={note}
        onChangeValue={setNote}
      />
      <TextInput label="Button colour" type="color" value={colour} onChangeValue={setColour} />
      <TextInput
        label="Country"
        value={country}
        readOnly
        rightIcon={<Icon name="chevron-right" />}
        onPressIn={() => setCountry('Norway')}
      />
      <TextInput
        label="Address"
        value="Nyhavn 17, Copenhagen"
        disabled
        onPress={() => setCountry('Sweden')}
      />
      <TextInput label="Order number" value="#1043" editable={false} />
      <CheckBox
        title="Send me news and offers"
        checked={isAgreed}
        onPress={() => setAgreed(!isAgreed)}
      />
      <CheckBox title="Gift wrapping (sold out)" disabled />
      <RadioButton.Group title="Sort by" value={order} onValueChange={setOrder}>
        <RadioButton.Item name="newest" title="Newest first" />
        <RadioButton.Item name="price" title="Price, low to high" />
        <RadioButton.Item name="near" title="Nearest shop" disable />
      </RadioButton.Group>
      <SwitchTab
        index={tab}
        onChangeTab={setTab}
        items={[{ title: 'Manual' }, { title: 'Automated' }]}
      />
    </View>
  );
}

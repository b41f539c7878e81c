import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Accordion } from '@/components/ui/Accordion';
import { ActionSheet } from '@/components/ui/ActionSheet';
import type { BottomSheetRef } from '@/components/ui/BottomSheet';
import { Button } from '@/components/ui/Button';
import { ButtonColorPicker } from '@/components/ui/ButtonColorPicker';
import { Dropdown } from '@/components/ui/Dropdown';
import { HStack } from '@/components/ui/HStack';
import { ModalListItem } from '@/components/ui/ModalListItem';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { alert, AlertHost } from '@/platform/alert';

const UNITS = [
  { label: 'Minute', value: 'minute' },
  { label: 'Hour', value: 'hour' },
  { label: 'Day', value: 'day' },
];
const COUNTRIES = Array.from({ length: 200 }, (_, i) => `(+${i + 1}) Country ${i + 1}`);

export default function Choices() {
  const actions = useRef<BottomSheetRef>(null);
  const list = useRef<BottomSheetRef>(null);
  const [unit, setUnit] = useState('hour');
  const [color, setColor] = useState('#0B74E5');
  const [result, setResult] = useState('');

  const ask = () =>
    alert('Log out?', 'Your cart stays on this device.', [
      { text: 'Cancel', style: 'cancel', onPress: () => setResult('Stayed') },
      { text: 'Log out', style: 'destructive', onPress: () => setResult('Logged out') },
    ]);

  return (
    <>
      <Accordion title="Shipping carriers (2)" subTitle="DHL, Royal Mail">
        <View style={{ gap: 16 }}>
          <Typography>DHL: on its way. Royal Mail: delivered on Monday.</Typography>
          <Button title="Track the parcel" variant="outline" />
        </View>
      </Accordion>
      <Accordion title="Opened from the start" isExpand>
        <Typography>Size, colour and price.</Typography>
      </Accordion>
      <Accordion title="Loading …" disabled />
      <Dropdown options={UNITS} value={unit} onChangeValue={setUnit} />
      <Dropdown options={[]} labelEmpty="All customers" disabled />
      <HStack gap={16}>
        <Typography>Button colour {color}</Typography>
        <ButtonColorPicker color={color} onColorChange={setColor} />
        <ButtonColorPicker />
      </HStack>
      <Button title="Actions" onPress={() => actions.current?.show()} />
      <Button title="Country code" onPress={() => list.current?.show()} />
      <Button title="Alert" onPress={ask} />
      <Typography testID="result">{result}</Typography>
      <ActionSheet
        modalRef={actions}
        title="Upload a picture"
        items={[
          { title: 'Take a photo', action: () => setResult('Photo') },
          { title: 'Choose from library', action: () => setResult('Library') },
          { title: 'Log out first', autoCloseModal: false, action: ask },
          { title: 'Not available here', disable: true },
        ]}
        onDismiss={() => actions.current?.dismiss()}
      />
      <ModalListItem
        modalRef={list}
        title="Country code"
        data={COUNTRIES}
        keyExtractor={(name) => name}
        renderItem={({ item }) => (
          <TouchableOpacity
            style={{ padding: 16 }}
            onPress={() => {
              setResult(item);
              list.current?.dismiss();
            }}
          >
            <Typography>{item}</Typography>
          </TouchableOpacity>
        )}
      />
      <AlertHost />
    </>
  );
}

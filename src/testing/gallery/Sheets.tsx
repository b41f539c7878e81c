import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { BottomSheet, type BottomSheetRef } from '@/components/ui/BottomSheet';
import { Button } from '@/components/ui/Button';
import { Modal, type ModalProps } from '@/components/ui/Modal';
import { TextInput } from '@/components/ui/TextInput';
import { Typography } from '@/components/ui/Typography';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';

const STORY =
  'Each mug is thrown by hand, dried for a week and fired twice. No two are alike, and small marks of the glaze are part of it.';

const PromoSheet = NiceModal.create(() => {
  const modal = useModal();
  const [code, setCode] = useState('');
  const [isHelping, setHelping] = useState(false);
  return (
    <WrapperBottomSheet title="Enter promo code">
      <View style={{ gap: 16 }}>
        <TextInput label="Promo code" placeholder="WELCOME10" value={code} onChangeText={setCode} />
        <Button
          fullWidth
          title="Apply"
          disabled={!code}
          onPress={() => {
            modal.resolve(code);
            modal.remove();
          }}
        />
        <Button variant="plain" title="Where is it?" onPress={() => setHelping(!isHelping)} />
        {isHelping && <Typography lineHeight={22}>{STORY}</Typography>}
        <Button variant="plain" title="Ask first" onPress={() => NiceModal.show(ConfirmModal)} />
      </View>
    </WrapperBottomSheet>
  );
});

const ConfirmModal = NiceModal.create(() => {
  const modal = useModal();
  const frame = useRef<WrapperNiceModalRef>(null);
  return (
    <WrapperNiceModal ref={frame} isBottom={false} customStyles={{ modal: { margin: 16 } }}>
      <View style={{ gap: 16 }}>
        <Typography role="heading" fontSize={16} fontWeight={600} textAlign="center">
          Remove items from cart?
        </Typography>
        <Button
          fullWidth
          title="Remove"
          onPress={() => {
            modal.resolve(true);
            frame.current?.closeModal();
          }}
        />
        <Button
          fullWidth
          variant="plain"
          title="Keep in cart"
          onPress={() => frame.current?.closeModal()}
        />
      </View>
    </WrapperNiceModal>
  );
});

const LongSheet = NiceModal.create(() => (
  <WrapperBottomSheet title="How it is made">
    <ScrollView horizontal testID="glazes" contentContainerStyle={{ gap: 8, paddingBottom: 16 }}>
      {['Celadon', 'Tenmoku', 'Shino', 'Ash', 'Oribe', 'Cobalt'].map((glaze) => (
        <Button key={glaze} title={glaze} variant="outline" />
      ))}
    </ScrollView>
    {Array.from({ length: 14 }, (_, i) => (
      <Typography key={i} lineHeight={22} style={{ marginBottom: 16 }}>
        {STORY}
      </Typography>
    ))}
    <Button title="Last button" />
  </WrapperBottomSheet>
));

const PANELS: Record<string, ModalProps> = {
  'Modal at the bottom': { title: 'Custom range', style: { paddingTop: 16 } },
  'Modal in the middle': { isBottom: false, customStyles: { modal: { margin: 16 } } },
  'Modal over the full screen': { fullScreen: true, title: 'Log in', style: { paddingTop: 16 } },
};

export default function Sheets() {
  const sheet = useRef<BottomSheetRef>(null);
  const [panel, setPanel] = useState('');
  const [result, setResult] = useState('');
  return (
    <>
      <Button title="Sheet with snap points" onPress={() => sheet.current?.show()} />
      <Button
        title="Managed sheet"
        onPress={() => void NiceModal.show(PromoSheet).then((code) => setResult(String(code)))}
      />
      <Button title="Sheet with a long text" onPress={() => void NiceModal.show(LongSheet)} />
      <Button
        title="Managed modal"
        onPress={() => void NiceModal.show(ConfirmModal).then(() => setResult('Removed'))}
      />
      {Object.entries(PANELS).map(([name, props]) => (
        <View key={name}>
          <Button title={name} variant="outline" onPress={() => setPanel(name)} />
          <Modal {...props} visible={panel === name} onClose={() => setPanel('')}>
            <View style={{ gap: 16 }}>
              <Typography lineHeight={22}>{STORY}</Typography>
              <Button
                title="Open a sheet over it"
                onPress={() => void NiceModal.show(PromoSheet)}
              />
              <Button fullWidth title="Done" onPress={() => setPanel('')} />
            </View>
          </Modal>
        </View>
      ))}
      <Typography testID="result">{result}</Typography>
      <BottomSheet ref={sheet} title="Delivery" snapPoints={['40%', '80%']}>
        <Typography style={{ padding: 16 }}>{STORY}</Typography>
      </BottomSheet>
    </>
  );
}

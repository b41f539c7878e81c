import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomSheet, type BottomSheetRef } from '@/components/ui/BottomSheet';
import { Button } from '@/components/ui/Button';
import { Modal, type ModalProps } from '@/components/ui/Modal';
import { TextInput } from '@/components/ui/TextInput';
import { Toast } from '@/components/ui/Toast';
import { Typography } from '@/components/ui/Typography';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { toast } from '@/stores/toast';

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

const LONG_TEXT = 'Modal with a long text';
const OVER_EDGES = 'Modal that draws over its edges';

const PANELS: Record<string, ModalProps> = {
  'Modal at the bottom': { title: 'Custom range', style: { paddingTop: 16 } },
  'Modal in the middle': { isBottom: false, customStyles: { modal: { margin: 16 } } },
  'Modal over the full screen': { fullScreen: true, title: 'Log in', style: { paddingTop: 16 } },
  [LONG_TEXT]: {},
  [OVER_EDGES]: { isBottom: false, customStyles: { modal: { margin: 16 } } },
};

/** As in a game's modal: a medal over the panel, a button under it, and toasts of its own. */
const OverEdges = ({ onClose }: { onClose: () => void }) => (
  <>
    <Button title="Check in" onPress={() => toast.show({ message: 'Checked in' })} />
    <View style={[styles.outside, styles.medal]} />
    <View style={[styles.outside, styles.leave]}>
      <Button title="Leave" onPress={onClose} />
    </View>
    <Toast style={{ top: -160 }} />
  </>
);

const styles = StyleSheet.create({
  outside: { position: 'absolute', alignSelf: 'center' },
  medal: { top: -72, width: 64, height: 64, borderRadius: 32, backgroundColor: '#634DD0' },
  leave: { bottom: -80 },
});

export default function Sheets() {
  const sheet = useRef<BottomSheetRef>(null);
  const plainSheet = useRef<BottomSheetRef>(null);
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
              <Typography lineHeight={22}>{STORY.repeat(name === LONG_TEXT ? 20 : 1)}</Typography>
              {name === OVER_EDGES && <OverEdges onClose={() => setPanel('')} />}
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
      <Button title="Sheet around a text" onPress={() => plainSheet.current?.show()} />
      <BottomSheet ref={plainSheet} snapPoints={[]}>
        <Typography style={{ padding: 24 }}>{STORY}</Typography>
      </BottomSheet>
      <BottomSheet ref={sheet} title="Delivery" snapPoints={['40%', '80%']}>
        <Typography style={{ padding: 16 }}>{STORY}</Typography>
      </BottomSheet>
    </>
  );
}

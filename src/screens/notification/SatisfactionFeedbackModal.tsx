import NiceModal from '@ebay/nice-modal-react';
import { useMutation } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CloseButton } from '@/components/ui/CloseButton';
import { TextInput } from '@/components/ui/TextInput';
import { Typography } from '@/components/ui/Typography';
import { WrapperNiceModal, type WrapperNiceModalRef } from '@/components/ui/WrapperNiceModal';
import { useTranslation } from '@/i18n/translator';
import { navigateToHomeScreen } from '@/routing/drawerScreens';
import type { SatisfactionFeedbackSettings } from '@/services/utils/types';
import { utilsQueryService } from '@/services/utils/utilsQueryService';
import { getCustomer } from '@/stores/appStore';
import { toast } from '@/stores/toast';
import { usePress } from '@/utils/usePress';
import { RatingChoice } from './components/RatingChoice';
import { SurveyPicture } from './components/SurveyPicture';

interface SatisfactionFeedbackProps extends SatisfactionFeedbackSettings {
  /** Then its thanks lead home; else people go on where they were. */
  isAfterPurchase?: boolean;
}

/** Asks how people like the app: a rating, and a few words when the merchant wants them. */
export const SatisfactionFeedbackModal = NiceModal.create(
  ({ isAfterPurchase = false, ...settings }: SatisfactionFeedbackProps) => {
    const { t } = useTranslation();
    const frame = useRef<WrapperNiceModalRef>(null);
    const [rating, setRating] = useState(5);
    const [feedback, setFeedback] = useState('');
    const [isSent, setSent] = useState(false);
    const { mutateAsync } = useMutation(utilsQueryService.sendSatisfactionFeedback());
    const close = () => frame.current?.closeModal();

    const [send, isSending] = usePress(async () => {
      const email = getCustomer().email || t('home:customer_anonymous');
      const answer = await mutateAsync({ email, feedback, rating });
      if (answer.data?.status) return setSent(true);
      const message = t('home:feedback_not_sent');
      return toast.show({ variant: 'danger', message });
    });
    const goOn = () => {
      close();
      if (isAfterPurchase) navigateToHomeScreen();
    };

    const text = isSent ? 'modal_review_success' : 'modal_app_review';
    return (
      <WrapperNiceModal
        ref={frame}
        isBottom={false}
        modalProps={{ animationIn: 'fadeIn', animationOut: 'fadeOut' }}
        customStyles={{ modal: styles.place, safeArea: styles.card, modalBody: styles.body }}
      >
        <View style={styles.close}>
          <CloseButton size={24} onPress={close} />
        </View>
        <SurveyPicture style={isSent ? 'thanks' : settings.rating_style} />
        <Typography role="heading" fontSize={18} fontWeight={600} textAlign="center">
          {t(`home:${text}_title`)}
        </Typography>
        <Typography textAlign="center" lineHeight={20}>
          {t(`home:${text}_description`)}
        </Typography>
        {!isSent && (
          <RatingChoice style={settings.rating_style} rating={rating} onChange={setRating} />
        )}
        {!isSent && settings.collect_feedback === 1 && (
          <TextInput
            multiline
            aria-label={t('home:feedback_placeholder')}
            placeholder={t('home:feedback_placeholder')}
            value={feedback}
            onChangeValue={setFeedback}
            disabled={isSending}
            containerStyle={styles.wide}
          />
        )}
        <Button
          fullWidth
          title={t(isSent ? 'home:modal_review_success_button' : 'home:modal_app_review_button')}
          isLoading={isSending}
          onPress={isSent ? goOn : () => void send()}
        />
      </WrapperNiceModal>
    );
  },
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', padding: 16 },
  card: { width: '100%', maxWidth: 420, borderRadius: 12 },
  body: { marginTop: 16, alignItems: 'center', gap: 12 },
  close: { alignSelf: 'flex-end' },
  wide: { width: '100%' },
});

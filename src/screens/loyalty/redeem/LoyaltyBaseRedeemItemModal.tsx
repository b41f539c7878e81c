import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { Terms } from '@/components/loyalty/rewards/Terms';
import { Button } from '@/components/ui/Button';
import { ScrollOverFooter } from '@/components/ui/ScrollOverFooter';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { useTranslation } from '@/i18n/translator';
import { isStepOption } from '@/services/loyalty/redemptionTexts';
import { useTheme } from '@/theme/theme';
import { RedeemCircularProgress } from './RedeemCircularProgress';
import { RedeemHeader } from './RedeemHeader';
import { useLoyaltyBaseRedeemItemModal } from './useLoyaltyBaseRedeemItemModal';

/** Everything about one way to spend points, and the button that spends them. */
export const LoyaltyBaseRedeemItemModal = NiceModal.create(
  ({ redemptionId }: { redemptionId: string }) => {
    const { t } = useTranslation();
    const { theme } = useTheme();
    const sheet = useLoyaltyBaseRedeemItemModal(redemptionId);
    const { redeemDetail, steps } = sheet;
    if (!redeemDetail || !steps) return null;

    return (
      <WrapperBottomSheet
        title={t('storefront:redeem')}
        enableContentPanningGesture={false}
        containerStyle={styles.sheet}
      >
        <ScrollOverFooter
          footer={
            <View style={[styles.footer, { borderColor: theme.divide_color }]}>
              <Button
                fullWidth
                title={t('integrations:redeem_now')}
                disabled={sheet.disableRedeemButton}
                isLoading={sheet.isRedeeming}
                onPress={sheet.handlePressRedeemNow}
              />
            </View>
          }
        >
          <RedeemHeader redeemDetail={redeemDetail} />
          {isStepOption(redeemDetail) && (
            <RedeemCircularProgress
              redeemDetail={redeemDetail}
              steps={steps}
              points={sheet.points}
              disabled={sheet.isRedeeming}
              onChange={sheet.choosePoints}
            />
          )}
          <Terms
            description={sheet.redeemDescription}
            conditions={sheet.redeemCondition}
            collectionIds={redeemDetail.settings?.collectionIds}
            sectionStyle={[styles.section, { borderColor: theme.divide_color }]}
          />
        </ScrollOverFooter>
      </WrapperBottomSheet>
    );
  },
);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0, paddingTop: 12 },
  section: { paddingHorizontal: 16, paddingVertical: 12, borderTopWidth: 4 },
  footer: { paddingTop: 16, paddingHorizontal: 16, borderTopWidth: 4 },
});

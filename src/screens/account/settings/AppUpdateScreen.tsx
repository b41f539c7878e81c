import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollViewScreenComponent } from '@/components/core/engine/ScrollViewScreenComponent';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Separator } from '@/components/ui/Separator';
import { Typography } from '@/components/ui/Typography';
import { CONFIG } from '@/config/config';
import { useTranslation } from '@/i18n/translator';
import { useCodePush } from '@/services/updates/useCodePush';
import { alert } from '@/platform/alert';
import { openAddress } from '@/platform/openAddress';
import { storePage } from '@/services/shop/shopInfoApi';
import { shopInfoQueryService } from '@/services/shop/shopInfoQueryService';
import { compareVersionLatest } from '@/utils/version';
import { ClearCacheSection } from './ClearCacheSection';
import { UpdateButton } from './UpdateButton';

/** Which version runs, and what there is to be had: from the store, and in between. */
export function AppUpdateScreen() {
  const { t } = useTranslation();
  const { localPackage, downloadProgress, codePushError } = useCodePush();
  const listing = useQuery({ ...shopInfoQueryService.getAppleTrackId(), enabled: true }).data?.[0];
  const version = CONFIG.ANDROID_APP_VERSION_NAME;
  const page = storePage(listing);
  const newest = <Typography colorVariant="secondary">{t('account:newest_version')}</Typography>;

  return (
    <ScrollViewScreenComponent title="account:app_updates">
      <Section title={t('account:store_version')} value={version}>
        {compareVersionLatest(version, listing?.version) || !page ? (
          newest
        ) : (
          <Button
            fullWidth
            variant="secondary"
            title={t('account:button_update_store_version')}
            onPress={() => void openAddress(page)}
          />
        )}
      </Section>
      <Separator height={8} />
      <Section
        title={t('account:app_version')}
        value={localPackage?.label}
        onLongPress={codePushError ? () => alert('', codePushError) : undefined}
      >
        {downloadProgress || codePushError ? (
          <>
            <Typography colorVariant="secondary" lineHeight={20}>
              {t('account:app_version_new')}
            </Typography>
            <UpdateButton />
          </>
        ) : (
          newest
        )}
      </Section>
      <Separator height={8} />
      <ClearCacheSection />
    </ScrollViewScreenComponent>
  );
}

interface SectionProps {
  title: string;
  value?: string;
  onLongPress?: () => void;
  children: ReactNode;
}

function Section({ title, value, onLongPress, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <HStack style={styles.row}>
        <Typography fontSize={16} onLongPress={onLongPress}>
          {title}
        </Typography>
        <Typography fontSize={16}>{value}</Typography>
      </HStack>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, padding: 16 },
  row: { justifyContent: 'space-between' },
});

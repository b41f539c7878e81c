import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';

/** Where merchants see the code that the camera wants. */
export function WhereToFindCode({ color }: { color: string }) {
  const { t } = useTranslation();
  return (
    <Typography color={color} lineHeight={22} textAlign="center">
      {`${t('zudovod:scan_description1')} `}
      <Typography fontWeight={600} color={color}>
        {t('zudovod:tolv')}
      </Typography>
      {` ${t('zudovod:scan_description2')}\n${t('zudovod:scan_description3')}`}
    </Typography>
  );
}

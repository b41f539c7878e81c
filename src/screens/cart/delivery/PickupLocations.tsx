import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/ui/Typography';
import { useTranslation } from '@/i18n/translator';
import type { DeliveryLocation } from '@/services/delivery/types';
import { useTheme } from '@/theme/theme';
import { ChoiceCard } from './ChoiceCard';
import { addressLine } from './offer';

interface PickupLocationsProps {
  locations: DeliveryLocation[];
  chosen?: DeliveryLocation;
  onChoose: (location: DeliveryLocation) => void;
}

export function PickupLocations({ locations, chosen, onChoose }: PickupLocationsProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const title = t('cart_checkout:where_to_pickup');
  if (locations.length === 0)
    return <Typography colorVariant="secondary">{t('cart_checkout:no_pickup')}</Typography>;
  return (
    <View accessibilityRole="radiogroup" aria-label={title} style={styles.list}>
      <Typography role="heading" fontWeight={600}>
        {title}
      </Typography>
      {locations.map((location) => {
        const isChosen = location.id === chosen?.id;
        return (
          <ChoiceCard
            key={location.id}
            isChosen={isChosen}
            onChoose={() => onChoose(location)}
            style={styles.card}
          >
            <View
              style={[
                styles.mark,
                { borderColor: theme.secondary_text_color },
                isChosen && [styles.filled, { borderColor: theme.button_background_color }],
              ]}
            />
            <View style={styles.texts}>
              <Typography fontWeight={500}>{location.name}</Typography>
              <Typography fontSize={12} colorVariant="secondary">
                {addressLine(location)}
              </Typography>
              {location.phone ? (
                <Typography fontSize={12} colorVariant="secondary">
                  {location.phone}
                </Typography>
              ) : null}
            </View>
          </ChoiceCard>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  card: { flexDirection: 'row', gap: 12 },
  mark: { width: 18, height: 18, borderRadius: 9, borderWidth: 1 },
  filled: { borderWidth: 5 },
  texts: { flex: 1, gap: 2 },
});

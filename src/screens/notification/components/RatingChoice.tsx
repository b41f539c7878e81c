import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { HStack } from '@/components/ui/HStack';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { arrowsChoose } from '@/platform/arrowsChoose';
import { colors } from '@/theme/palette';
import { useTheme } from '@/theme/theme';

interface RatingChoiceProps {
  /** Faces, or stars. */
  style?: unknown;
  rating: number;
  onChange: (rating: number) => void;
}

const STAR = 'M12 2.5l2.9 6.2 6.7.8-5 4.6 1.4 6.7L12 17.4l-6 3.4 1.4-6.7-5-4.6 6.7-.8z';
/** From very bad to very good. */
const MOUTHS = [
  'M8 17.5q4-5.5 8 0',
  'M8 16.5q4-2.5 8 0',
  'M8 16h8',
  'M8 15q4 2.5 8 0',
  'M7.5 14q4.5 6 9 0z',
];

/** Five signs in a row; those up to the rating are filled. */
export function RatingChoice({ style, rating, onChange }: RatingChoiceProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <HStack {...arrowsChoose} role="radiogroup" aria-label={t('home:modal_app_review_title')}>
      {MOUTHS.map((mouth, index) => {
        const isReached = index < rating;
        const ink = isReached ? colors.black : theme.text; // a reached face is yellow
        const look = { fill: isReached ? '#F6C755' : 'none', stroke: theme.text, strokeWidth: 1.2 };
        return (
          <TouchableOpacity
            key={mouth}
            role="radio"
            aria-checked={index + 1 === rating}
            aria-label={t(`home:modal_app_review_rating${index + 1}`)}
            onPress={() => onChange(index + 1)}
            style={styles.sign}
          >
            <Svg aria-hidden width={36} height={36} viewBox="0 0 24 24">
              {style === 'face_emojis' ? (
                <>
                  <Circle cx={12} cy={12} r={10} {...look} />
                  <Circle cx={8.5} cy={9.5} r={1.2} fill={ink} />
                  <Circle cx={15.5} cy={9.5} r={1.2} fill={ink} />
                  <Path d={mouth} fill="none" stroke={ink} strokeWidth={1.5} />
                </>
              ) : (
                <Path d={STAR} {...look} />
              )}
            </Svg>
          </TouchableOpacity>
        );
      })}
    </HStack>
  );
}

const styles = StyleSheet.create({
  sign: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});

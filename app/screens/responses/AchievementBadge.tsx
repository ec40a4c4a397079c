import { SuccessDiscs } from '@zelto/components/content/SuccessDiscs'
import { BADGE_SVGS } from '@zelto/theme/iconMaps'
import { lookupTable } from '@zelto/theme/lookupTable'
import { tID } from '@zelto/utils/testId'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'

/** The pictures of older achievements. Newer ones are in `BADGE_SVGS`. */
const PICTURES = lookupTable<Record<string, ImageSourcePropType> & { placeholder: ImageSourcePropType }>({
  placeholder: require('../../static/images/achievements/placeholder_badge.png'),
  ketones_entered_nutritional_ketosis: require('../../static/images/achievements/ketones_entered_nutritional_ketosis.png'),
  ketones_in_optimal_ketosis_range: require('../../static/images/achievements/ketones_in_optimal_ketosis_range.png'),
  glucose_out_of_diabetic_range: require('../../static/images/achievements/glucose_out_of_diabetic_range.png'),
})

const styles = StyleSheet.create({
  badge: { alignItems: 'center' },
  picture: { height: 340, width: '100%' },
})

interface Props {
  /** The key of the badge. */
  achievement?: string
  /** Whether the badge is one of the older `PICTURES`. */
  isLegacyAchievement?: boolean
}

/** The badge of an achievement. One that this version of the app doesn't know gets a general badge. */
const AchievementBadge = ({ achievement = 'placeholder', isLegacyAchievement = false }: Props) => {
  const suffix = achievement && `-${achievement}`
  const Badge = BADGE_SVGS[achievement] ?? BADGE_SVGS.placeholder
  return (
    <View style={styles.badge}>
      {isLegacyAchievement ? (
        <Image
          accessibilityIgnoresInvertColors
          resizeMode="contain"
          source={PICTURES[achievement] ?? PICTURES.placeholder}
          testID={tID(`achievement-badge${suffix}`)}
          style={styles.picture}
        />
      ) : (
        <SuccessDiscs size={300} drawingSize={240}>
          <Badge width={240} height={240} testID={tID(`achievement-svg-badge${suffix}`)} />
        </SuccessDiscs>
      )}
    </View>
  )
}

export default AchievementBadge

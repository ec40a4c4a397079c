import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { biomarkerLooks } from '@zelto/experiences/biomarkers/biomarkerLooks'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  heading: { alignItems: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', gap: Space[3] },
  headingText: { ...FontWeight.semibold, fontSize: FontSize[7], flexShrink: 1 },
  unit: { fontSize: FontSize[5], color: Colors.carbonGray700 },
})

interface Props {
  text: string
  /** What is measured, for the icon before the text. */
  icon: Biomarker | undefined
  unit: string
  /** The ids of the two texts, by which the field refers to them. */
  textId: string
  unitId: string
}

/** The heading above the field for a reading: an icon, what is measured, and below them the unit. */
export const BiomarkerHeading = ({ text, icon, unit, textId, unitId }: Props) => {
  const Icon = icon && biomarkerLooks[icon].LargeIcon
  return (
    <View style={styles.heading}>
      <View style={styles.title}>
        {Icon && (
          <View>
            <Icon />
          </View>
        )}
        <AppText
          nativeID={textId}
          accessibilityRole="header"
          // With larger letters than this, it would take two lines of a narrow phone in Spanish, and push the note about HI and LO
          // below the keyboard.
          maxFontSizeMultiplier={1.2}
          testID={tID('biomarker-label')}
          style={styles.headingText}
        >
          {text}
        </AppText>
      </View>
      {!!unit && (
        <AppText nativeID={unitId} testID={tID('biomarker-unit')} style={styles.unit}>
          {unit}
        </AppText>
      )}
    </View>
  )
}

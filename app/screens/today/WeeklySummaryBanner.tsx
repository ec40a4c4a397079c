/*
 * Draws a row with a calendar icon, a title and an invitation with an arrow on a green gradient.
 * The whole row is one press target that leads to the weekly summary. It takes no props and reads
 * no state, so whoever renders it decides when it is shown.
 */
import { Gradient } from '@zelto/platform/gradient'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Gradients } from '@zelto/theme/gradients'
import { ICON_SVGS } from '@zelto/theme/iconMaps'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View } from 'react-native'
import { navigateToWeeklySummary } from '../../navigation/screens'

/**
 * Taken out of the map under a capitalised name, because JSX can't use a lookup in brackets as a
 * tag.
 */
const CalendarIcon = ICON_SVGS['icon-weeklysummary']

/** The background, dark enough for white texts. */
const GRADIENT = { start: Colors.hydrogenGreen700, end: Colors.hydrogenGreen900 }

/**
 * React Native doesn't shrink the children of a row by default. Both the text column and the text
 * beside the arrow therefore need `flexShrink`: without it, a long translation would run past the
 * edge or push the arrow out instead of wrapping.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space[4],
    paddingVertical: Space[4],
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
  },
  texts: { flexShrink: 1 },
  header: { ...FontWeight.semibold, fontSize: FontSize[5], color: Colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: Space[2] },
  text: { flexShrink: 1, fontSize: FontSize[4], color: Colors.white },
})

/** A banner that opens the summary of last week. */
export const WeeklySummaryBanner = () => (
  <PressTarget pressedOpacity={0.8} onPress={() => navigateToWeeklySummary()}>
    <Gradient colors={GRADIENT} angle={Gradients.angle} style={styles.banner}>
      <View>
        <CalendarIcon width={30} height={30} color={Colors.white} />
      </View>
      <View style={styles.texts}>
        <AppText allowFontScaling={false} message={messages.weeklySummaryReady} style={styles.header} />
        <View style={styles.line}>
          <AppText allowFontScaling={false} message={messages.weeklySummaryInvitation} style={styles.text} />
          <View>
            <FontIcon name="chevron-right" size={12} />
          </View>
        </View>
      </View>
    </Gradient>
  </PressTarget>
)

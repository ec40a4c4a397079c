/*
 * Holds the notices that take the place of the A1c estimate. `A1cEstimation` picks one by the
 * status from the back end and renders it without props, so each brings its own texts. Two of them
 * share `LogMoreNotice`, whose button leads to the menu for new readings, and the third only shows
 * text.
 */
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { kitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { StyleSheet, View } from 'react-native'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import AppButton from '../../../components/buttons/AppButton'
import { navigateTo } from '../../../navigation/router'
import { ADD_BIOMARKER_MENU_ID, WEEKLY_SUMMARY_SCREEN_ID } from '../../../navigation/screenIds'

// Each notice says why there is no estimate of the patient's A1c, and what the patient can do.

const styles = StyleSheet.create({ button: { marginTop: Space[4] } })

interface Props {
  heading: MessageDescriptor
  text: MessageDescriptor
  /**
   * Runs in addition to the navigation and can't replace or stop it.
   */
  onPress?: () => void
  testID: string
}

/** A notice with a button that opens the menu for new readings. */
const LogMoreNotice = ({ heading, text, onPress, testID }: Props) => (
  <View testID={testID}>
    <AppText bold message={heading} />
    <AppText message={text} />
    <AppButton
      type="secondary"
      labelMessage={messages.enterBiomarkers}
      onPress={() => {
        // Comes before the navigation, so that a click is logged while the weekly summary is still
        // the current screen.
        onPress?.()
        navigateTo({ id: ADD_BIOMARKER_MENU_ID })
      }}
      style={styles.button}
    />
  </View>
)

/**
 * Stands for two statuses, `below_program_days_threshold` and `no_estimate`. It is the notice that
 * logs a click on its button.
 */
export const AnalysisNoEstimate = () => (
  <LogMoreNotice
    heading={messages.a1cNotEnoughData}
    text={messages.a1cNotEnoughDataText}
    onPress={() =>
      logClickEvent(ClickableElement.eA1cMoreLoggingButton, getCommonProperties(WEEKLY_SUMMARY_SCREEN_ID))
    }
    testID="analysis-no-estimate"
  />
)

/**
 * Passes no `onPress`, so its button just opens the menu.
 */
export const A1cLowConfidence = () => (
  <LogMoreNotice
    heading={messages.a1cNoRecentBiomarkers}
    text={messages.a1cNoRecentBiomarkersText}
    testID="a1c-low-confidence"
  />
)

/**
 * The kit's text components take their message as `text`, whereas `AppText` above takes it as
 * `message`.
 */
const NO_BASELINE = kitMessage('E20Yof', 'No baseline A1c.')
const SUBMIT_BASELINE = kitMessage(
  'NmI/Du',
  "We aren't able to estimate your A1c with confidence. If you have record of your baseline A1c within 6 months before starting Zelto, please submit it so that we can refine your estimate.",
)

/**
 * Has no button, because new readings don't help here: the text asks for a baseline A1c from
 * before the start.
 */
export const A1cInvalidBase = () => (
  <Flex direction="column" gap={1} testID="a1c-invalid-base">
    <HeadingText size={3} weight="bold" text={NO_BASELINE} />
    <BodyText size="large" text={SUBMIT_BASELINE} />
  </Flex>
)

import { followLink } from '@zelto/platform/links/followLink'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { FEEDBACK_FORM_URL } from '@zelto/utils/feedbackFormUrl'
import { StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { Body } from '../text/textFamily'

/** The name of the form's field for the id of the food or recipe. */
const ID_FIELD = 'entry.1320641055'

const styles = StyleSheet.create({
  // If the texts are large, the button wraps to a line of its own.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 16,
  },
  question: {
    ...getFontFamilyAndWeight('Standard', '300'),
    fontSize: 18,
    lineHeight: 18,
    textAlign: 'center',
  },
  button: { minHeight: 0, paddingHorizontal: 4 },
  label: getFontFamilyAndWeight('Standard', '100'),
})

/** Asks whether the data of a food or a recipe look right, with a link to a form for reporting mistakes. */
export const Feedback = ({ itemId }: { itemId: string }) => (
  <View style={styles.row}>
    <Body message={messages.doesThisLookAccurate} style={styles.question} />
    <Button
      appearance="minimal"
      intent="secondary"
      labelMessage={messages.sendFeedback}
      labelStyle={styles.label}
      style={styles.button}
      onPress={() => followLink(`${FEEDBACK_FORM_URL}?usp=pp_url&${ID_FIELD}=${encodeURIComponent(itemId)}`)}
    />
  </View>
)

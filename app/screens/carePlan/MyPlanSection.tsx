/*
 * Shows the plan's name and whether coaching comes with it. People on a plan read that coaching is
 * offered. The others read a sentence with the support address in it as a link, which starts an
 * email or, if that fails, opens a dialog.
 */
import { openLink } from '@zelto/platform/links'
import { AppText } from '@zelto/theme/AppText'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { FormattedMessage } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import FormLabel from '../../components/text/FormLabel'
import { SUPPORT_EMAIL } from '../../settings'
import { isOnPlan, planDefinitionNameToLabel } from '../../store/plans'

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })

/**
 * The `catch` turns a rejection by `openLink` into a dialog that spells out the address, so that
 * the patient can still write by hand. It also lets the link below drop the promise with `void`.
 */
const writeToSupport = () =>
  openLink(`mailto:${SUPPORT_EMAIL}`).catch(() =>
    showDialog({
      title: messages.emailNotOpenedTitle,
      message: messages.emailNotOpened,
      values: { supportEmail: SUPPORT_EMAIL },
    }),
  )

/**
 * Depends on no props, so one element serves every render. The translated sentence decides where
 * it stands, through the value named `supportEmailLink`.
 */
const supportEmailLink = (
  <AppText type="link" style={styles.link} onPress={() => void writeToSupport()}>
    {SUPPORT_EMAIL}
  </AppText>
)

/** The name of the plan, and whether it includes coaching. */
export const MyPlanSection = ({ planDefinitionName }: { planDefinitionName: string | undefined }) => (
  <SeparatedList showLast={false} space={4}>
    <View>
      <FormLabel message={messages.carePlanCurrent} />
      <AppText>{planDefinitionNameToLabel(planDefinitionName)}</AppText>
    </View>
    <View>
      <FormLabel message={messages.carePlanCoaching} />
      <AppText>
        {isOnPlan(planDefinitionName) ? (
          <FormattedMessage {...messages.carePlanCoachingOffered} />
        ) : (
          <FormattedMessage {...messages.carePlanNoCoaching} values={{ supportEmailLink }} />
        )}
      </AppText>
    </View>
  </SeparatedList>
)

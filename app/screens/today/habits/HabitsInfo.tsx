/*
 * Renders the texts of the info modal on habits, in which one word depends on the patient's plan.
 * The plan's name picks that word, `forPlan` puts it into the messages that mention the plan, and
 * the two messages on daily habits are shown as they are.
 */
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'
import { ScreenWidth } from '../../../components/layout/ScreenWidth'
import ModalHeader from '../../../components/text/ModalHeader'
import { isOnDiabetesManagementNonClinical } from '../../../store/plans'

const styles = StyleSheet.create({ texts: { alignSelf: 'center', gap: Space[5] } })

/** The content of a modal that explains habits: those for each day, and those that are done once as a part of the treatment. */
export const HabitsInfo = ({ planDefinitionName }: { planDefinitionName: string | null | undefined }) => {
  const plan = isOnDiabetesManagementNonClinical(planDefinitionName) ? 'program' : 'treatment'
  // Makes a new object, because `messages` is shared and must stay unchanged. With "program",
  // `forPlan('treatmentHabits')` is that message plus `values: { plan: 'program' }`.
  const forPlan = (message: keyof typeof messages) => ({ ...messages[message], values: { plan } })
  return (
    <ScreenWidth style={styles.texts}>
      <ModalHeader headerMessage={messages.habitsInfoTitle} />
      <AppText message={forPlan('habitsInfoKinds')} />
      <AppText type="h2" message={messages.dailyHabits} />
      <AppText message={messages.dailyHabitsInfo} />
      <AppText type="h2" message={forPlan('treatmentHabits')} />
      <AppText message={forPlan('treatmentHabitsInfo')} />
    </ScreenWidth>
  )
}

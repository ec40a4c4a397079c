/*
 * Shows the starter kit form, or the confirmation once the kit is ordered. `useStarterKitOrder`
 * gets the action and its callback, and returns the form, the outcome and the function that
 * submits. Both views get the same handlers for closing and for the help link.
 */
import { StarterKitOrdered } from '@zelto/experiences/starterKit/StarterKitOrdered'
import { StarterKitScreen } from '@zelto/experiences/starterKit/StarterKitScreen'
import { Space } from '@zelto/theme/space'
import { StyleSheet } from 'react-native'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { dismissStarterKitModal } from '../../navigation/modals'
import { STARTER_KIT_HELP_URL } from '../../settings'
import { useSelector } from '../../store/hooks'
import { selectCurrentPlanDefinitionName, selectZeltoId } from '../../store/slices/user'
import { type StarterKitAction, useStarterKitOrder } from './useStarterKitOrder'

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingVertical: Space[6] } })

/** What the buttons do after a successful order. */
const successHandlers = {
  onSuccessClose: () => void dismissStarterKitModal(),
  openLearnButtonLink: () => void appSwitchToLink(STARTER_KIT_HELP_URL),
}

/** The form with which a patient orders the starter kit. The order also completes the action that has asked for it. */
export const StarterKit = ({ patientActionId, onCompleted }: StarterKitAction) => {
  const zeltoId = useSelector(selectZeltoId) ?? ''
  const planDefinitionName = useSelector(selectCurrentPlanDefinitionName)
  const { form, outcome, load, submitOrder, draftProps } = useStarterKitOrder({
    patientActionId,
    onCompleted,
  })

  // The confirmation comes first, as it depends on the outcome alone: a kit that was ordered
  // earlier is confirmed without waiting for a form. With neither an outcome of success nor a form
  // the result is undefined, and `LoadedPage` gets no content, just the loading state.
  const renderContent = () => {
    if (outcome === 'Success') return <StarterKitOrdered {...successHandlers} />
    if (!form) return undefined
    return (
      <StarterKitScreen
        {...successHandlers}
        {...form}
        {...draftProps}
        zeltoId={zeltoId}
        planDefinitionName={planDefinitionName}
        outcome={outcome}
        onSubmit={submitOrder}
      />
    )
  }
  const content = renderContent()
  return (
    <LoadedPage {...load}>
      {content && <ContentColumn style={styles.content}>{content}</ContentColumn>}
    </LoadedPage>
  )
}

/*
 * Registers the supply request as a main screen for tracking and passes on where the patient came
 * from, which decides whether the form offers a way to the list of orders.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../navigation/screenTracking'
import { RequestSupplies } from './RequestSupplies'

interface Props extends ScreenProps {
  /** The id of the screen from which the patient has come. */
  previousScreenId?: string
}

const RequestSuppliesScreen = ({ componentId, previousScreenId }: Props) => {
  useMainScreen(componentId)
  return <RequestSupplies previousScreenId={previousScreenId} />
}
RequestSuppliesScreen.options = { topBar: { visible: true, title: { text: messages.requestSupplies } } }

export default RequestSuppliesScreen

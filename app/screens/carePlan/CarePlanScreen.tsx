import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../navigation/screenTracking'
import { CarePlanContainer } from './CarePlanContainer'

/** In the Today tab, or over the whole app for a patient without a plan. */
const CarePlanScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return <CarePlanContainer />
}
CarePlanScreen.options = { topBar: { visible: true, title: { text: messages.carePlan } } }

export default CarePlanScreen

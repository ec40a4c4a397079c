import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../navigation/screenTracking'
import { CarePlanContainer } from './CarePlanContainer'

/** The care plan. It opens in the tab "Today". Patients without a plan see only this screen. */
const CarePlanScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return <CarePlanContainer />
}
CarePlanScreen.options = { topBar: { visible: true, title: { text: messages.carePlan } } }

export default CarePlanScreen

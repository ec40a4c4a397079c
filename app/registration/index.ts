import { registerComponent } from '@zelto/platform/navigation'
import { TrialNote } from '../screens/trial/TrialNote'

export const registerScreens = () => {
  registerComponent('TrialScreen', undefined, () => import('../screens/trial/TrialScreen'))
  registerComponent('TrialNote', undefined, { default: TrialNote })
}

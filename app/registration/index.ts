import { registerComponent } from '@zelto/platform/navigation'

export const registerScreens = () => {
  registerComponent('TrialScreen', undefined, () => import('../screens/trial/TrialScreen'))
}

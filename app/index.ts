import { onAppLaunched, setRoot, startShell } from '@zelto/platform/navigation'
import { registerScreens } from './registration'
import { trialRoot } from './screens/trial/trialRoot'

// The order of the start-up, and nothing else.
registerScreens()
onAppLaunched(() => void setRoot(trialRoot))
startShell()

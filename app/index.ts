import '@zelto/platform/intl'
import { loadFonts } from '@zelto/platform/fonts'
import { onAppLaunched, setRoot, startShell } from '@zelto/platform/navigation'
import { registerScreens } from './registration'
import { trialRoot } from './screens/trial/trialRoot'

// The order of the start-up, and nothing else.
const fonts = loadFonts()
registerScreens()
onAppLaunched(() => void fonts.then(() => setRoot(trialRoot)))
startShell()

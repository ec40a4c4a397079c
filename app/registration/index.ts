import { registerComponents, registerLazyComponent } from '@zelto/platform/navigation'
import { componentNames, SAFETY_CHAT_SCREEN_NAME } from '../navigation/screenIds'
import { firstScreens } from './firstScreens'

const laterNames = Object.values(componentNames).filter(
  name => !(name in firstScreens) && name !== SAFETY_CHAT_SCREEN_NAME,
)

export const registerScreens = () => {
  registerComponents(firstScreens)

  // All other screens are one piece of code, which is fetched once Login is shown. Several pieces would share most of
  // their modules, and the bundler loads shared modules at the start.
  for (const name of laterNames)
    registerLazyComponent(name, async () => {
      const { sessionScreens } = await import('./sessionScreens')
      registerComponents(sessionScreens)
      return { default: sessionScreens[name as keyof typeof sessionScreens] }
    })
}

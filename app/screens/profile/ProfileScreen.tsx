/*
 * Registers the screen for tracking by its `componentId` and hands the remaining props, such as a
 * link's `token` and `defaultMenuItem`, to `MyProfile`, which does the work.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import { useMainScreen } from '../../navigation/screenTracking'
import { MyProfile } from './MyProfile'

/** The screen with the patient's own profile. */
const ProfileScreen = ({ componentId, ...props }: ScreenProps & ComponentProps<typeof MyProfile>) => {
  useMainScreen(componentId)
  return <MyProfile {...props} />
}
ProfileScreen.options = { topBar: { visible: true, title: { text: messages.profileTitle } } }

export default ProfileScreen

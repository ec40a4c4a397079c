import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import CheckboxRow from '../../components/inputs/CheckboxRow'
import { setAutoLogin } from '../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectShouldAutoLogin } from '../../store/slices/appPreferences'

type Props = Pick<ComponentProps<typeof CheckboxRow>, 'underlayColor' | 'labelProps'>

/** Has the app log in by itself from now on. A browser can't keep a login safely, so there it can't be ticked. */
export const RememberMe = (look: Props) => {
  const dispatch = useDispatch()
  const isChecked = useSelector(selectShouldAutoLogin)
  const isPossible = platformName !== 'web'
  return (
    <CheckboxRow
      {...look}
      message={messages.loginRememberMe}
      isChecked={isPossible && isChecked}
      disabled={!isPossible}
      onSelect={willLogIn => dispatch(setAutoLogin(willLogIn))}
    />
  )
}

import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import CheckboxRow from '../../components/inputs/CheckboxRow'
import { setAutoLogin } from '../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectShouldAutoLogin } from '../../store/slices/appPreferences'

type Props = Pick<ComponentProps<typeof CheckboxRow>, 'underlayColor' | 'labelProps'>

/**
 * The checkbox that turns on the automatic login at the next start of the app. Disabled in browsers, which can't store a
 * password safely.
 */
export const RememberMe = (checkboxProps: Props) => {
  const dispatch = useDispatch()
  const isChecked = useSelector(selectShouldAutoLogin)
  const isAvailable = platformName !== 'web'
  return (
    <CheckboxRow
      {...checkboxProps}
      message={messages.loginRememberMe}
      isChecked={isAvailable && isChecked}
      disabled={!isAvailable}
      onSelect={isTurnedOn => dispatch(setAutoLogin(isTurnedOn))}
    />
  )
}

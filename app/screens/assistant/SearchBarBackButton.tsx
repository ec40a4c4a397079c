/*
 * Provides the back button of the assistant's top bar, which hides the keyboard and then pops the
 * screen whose id it is given.
 */
import { hideKeyboard } from '@zelto/platform/keyboard'
import { pop, type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import GenericButtonComponent from '../modals/GenericButtonComponent'

const goBack = (componentId: string) => {
  hideKeyboard()
  // Nothing waits for the pop to finish, so `goBack` returns at once.
  void pop(componentId)
}

/** The button in the assistant's top bar that closes it. */
const SearchBarBackButton = (props: ScreenProps) => (
  <GenericButtonComponent {...props} labelMessage={messages.back} onPress={goBack}>
    <Icon name="chevron-left" stroke="gray900" />
  </GenericButtonComponent>
)

export default SearchBarBackButton

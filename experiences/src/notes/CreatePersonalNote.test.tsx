/*
 * Checks that a save which ends after unmounting still clears the draft kept outside the
 * component, using a promise that the test settles by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { noop } from '@zelto/utils/noop'
import { CreatePersonalNote } from './CreatePersonalNote'

test('a note that is saved after its field has disappeared doesn’t stay as a draft', async () => {
  // `saveNote` puts the promise's `resolve` here, so the save stays pending until the test calls
  // it.
  let endSave: (isSaved: boolean) => void = noop
  const saveNote = () => new Promise<boolean>(resolve => (endSave = resolve))
  const keepDraft = jest.fn()
  render(
    <ZeltoContext theme={designTokens.base}>
      <CreatePersonalNote saveNote={saveNote} navigateToModal={noop} keepDraft={keepDraft} />
    </ZeltoContext>,
  )
  fireEvent.changeText(screen.getByTestId('personal-note-input'), 'Two eggs')
  expect(keepDraft).toHaveBeenLastCalledWith('Two eggs')
  fireEvent.press(screen.getByText('Save to History'))
  screen.unmount()
  await act(async () => endSave(true))
  // The saved text is still the whole text, so cutting off its 8 characters leaves an empty draft.
  expect(keepDraft).toHaveBeenLastCalledWith('')
})

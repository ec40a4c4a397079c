/*
 * Plays one continuous story on an imitated phone, from queued dialogs to a window that is lost
 * and made anew. `imitatePhone` stands in for `Alert.alert`, `controlAppState` sets the app's
 * state, and `answers` records the callbacks that ran. Each step builds on the state that the
 * previous ones left.
 */
import { Alert, AppState } from 'react-native'
import { alert } from '.'
import { controlAppState } from '../appState/testing'

jest.mock('../name', () => ({ isAndroid: () => true }))

type Shown = Parameters<typeof Alert.alert>

/** Android's one dialog. The next one closes it, which is told as late as on a phone. */
const imitatePhone = () => {
  let onShow: Shown | undefined
  const late: (() => void)[] = []
  jest.spyOn(Alert, 'alert').mockImplementation((...dialog) => {
    if (AppState.currentState === 'background') return
    phone.close()
    onShow = dialog
  })
  const phone = {
    title: () => onShow?.[0],
    close: () => {
      const dismiss = onShow?.[3]?.onDismiss
      if (dismiss) late.push(dismiss)
      onShow = undefined
    },
    // `splice(0)` empties the list first, so each dismissal is told once.
    tellLate: () => late.splice(0).forEach(tell => tell()),
    press: (text: string) => {
      const button = onShow?.[2]?.find(each => each.text === text)
      // Cleared before the callback, because that may show the next dialog at once, which clearing
      // afterwards would wipe out.
      onShow = undefined
      button?.onPress?.()
    },
  }
  return phone
}

test('on Android each dialog waits for its answer, also if the window is made anew or the app in the background', () => {
  const become = controlAppState()
  become('active')
  const { title, close, tellLate, press } = imitatePhone()
  const answers: string[] = []
  const ask = (question: string) =>
    alert(question, undefined, [{ text: 'Yes', onPress: () => answers.push(question) }], {
      cancelable: true,
      onDismiss: () => answers.push(`${question} closed`),
    })
  ask('Below 20?')
  alert('Load failed')
  expect(title()).toBe('Below 20?')

  // The old window takes its dialog with it. That is told before the new window is there, or after.
  for (const tellsFirst of [true, false]) {
    become('background')
    close()
    // Told now, the dismissal is ignored because the app is hidden; told after the return, because
    // a newer showing has replaced that dialog.
    if (tellsFirst) tellLate()
    become('active')
    tellLate()
    expect(title()).toBe('Below 20?')
  }
  press('Yes')
  expect([title(), answers]).toEqual(['Load failed', ['Below 20?']])
  press('OK')
  expect(title()).toBeUndefined()

  become('background')
  ask('Try again?')
  expect(title()).toBeUndefined()
  become('active')
  expect(title()).toBe('Try again?')
  close()
  tellLate()
  // A dialog that has been answered mustn't come back with the next return.
  become('background')
  become('active')
  expect([title(), answers]).toEqual([undefined, ['Below 20?', 'Try again? closed']])
})

/*
 * Checks what `ZeltoContext` gives to the components below it: texts in the person's language, and
 * shared values that `withZelto` turns into properties. The last test guards the memoized context
 * value, on which avoiding needless renders depends.
 */
import { render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { intlLocale } from '@zelto/utils/messages'
import { useContext } from 'react'
import { Body } from '../text/textFamily'
import { ZeltoContext, ZeltoContextComponents, withZelto } from './ZeltoContext'

const theme = designTokens.base

// "fr" stays the language in use although the text expected for it is the English one.
test.each([
  ['', 'en', 'Next'],
  ['es', 'es', 'Siguiente'],
  ['fr', 'fr', 'Next'],
])('for the language "%s" texts are looked up in "%s"', (locale, slot, text) => {
  render(
    <ZeltoContext theme={theme} locale={locale}>
      <Body message={messages.next}> ›</Body>
    </ZeltoContext>,
  )
  expect(screen.getByText(`${text} ›`)).toBeTruthy()
  // Read after rendering, because `ZeltoContext` sets up the translation helpers while it renders.
  expect(intlLocale()).toBe(slot)
})

test('withZelto hands on the shared values but for the enrollment client, and own properties win', () => {
  const given: object[] = []
  const Told = withZelto((props: object) => {
    given.push(props)
    return null
  })
  const shared = { zeltoId: 'ana', timezone: 'UTC', enrollmentClient: {} as never }
  render(
    <ZeltoContext theme={theme} {...shared}>
      <Told zeltoId="ben" />
      <Told zeltoId={undefined} />
    </ZeltoContext>,
  )
  // `toEqual` treats an undefined property as a missing one. The second entry would contain "ana"
  // if the shared value had replaced the undefined one.
  expect(given).toEqual([{ zeltoId: 'ben', timezone: 'UTC' }, { timezone: 'UTC' }])
})

test('components that read the shared values do not render again when none has changed', () => {
  const seen = new Set()
  const Reader = () => {
    seen.add(useContext(ZeltoContextComponents))
    return null
  }
  // A function, so that each call makes new elements. With the same element twice, React could
  // skip `Reader`, and the test would prove nothing.
  const tree = () => (
    <ZeltoContext theme={theme} zeltoId="ana">
      <Reader />
    </ZeltoContext>
  )
  const { rerender } = render(tree())
  rerender(tree())
  expect(seen.size).toBe(1)
})

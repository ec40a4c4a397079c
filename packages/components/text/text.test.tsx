/*
 * Renders texts under one theme and checks what reaches the native element: the flattened style,
 * the role, the language mark and the reaction to a press. The two tables of styles go through
 * `styleOf`, the other tests render for themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import * as platform from '@zelto/platform/name'
import { AppText } from '@zelto/theme/AppText'
import { createTheme, designTokens } from '@zelto/tokens/designTokens'
import { noop } from '@zelto/utils/noop'
import { IntlProvider } from 'react-intl'
import { Linking, StyleSheet, type TextStyle } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { Heading, TessorBody, TessorTextLink } from './tessorText'
import { Body, ErrorText, Heading3, Label } from './textFamily'

/**
 * A heading that read a letter spacing token of its own would get 9. The first row below expects
 * 0, since `Heading3` takes `textBaseLetterSpacing`.
 */
const theme = createTheme({ textHeading3LetterSpacing: 9 })
/**
 * Looks for the exact string "text", so the element must show just that. Flattening merges nested
 * arrays of styles into one object, in which the later entry wins.
 */
const styleOf = (element: React.ReactElement) => {
  render(<ZeltoContext theme={theme}>{element}</ZeltoContext>)
  return StyleSheet.flatten(screen.getByText('text').props.style)
}

test.each<[string, () => React.ReactElement, object]>([
  ['headings share one letter spacing', () => <Heading3>text</Heading3>, { letterSpacing: 0, fontSize: 24 }],
  [
    'an error looks like a hint in red',
    () => <ErrorText>text</ErrorText>,
    { fontSize: 14, color: designTokens.base.textErrorColor },
  ],
  [
    "the caller's style wins",
    () => <Label style={{ color: 'red' }}>text</Label>,
    { color: 'red', fontSize: 12 },
  ],
  [
    'Heading is of size 2',
    () => <Heading>text</Heading>,
    { fontSize: 24, lineHeight: 24 * 1.4, fontWeight: '600' },
  ],
  ['a plain message is shown as it is', () => <Label message="text" />, { fontSize: 12 }],
  ['a size without a name is the size itself', () => <Heading size={5}>text</Heading>, { fontSize: 5 }],
  [
    'names lead to tokens',
    () => (
      <TessorBody size="xsmall" color="danger" lineHeightMultiplier={1.5}>
        text
      </TessorBody>
    ),
    { fontSize: 14, lineHeight: 21, color: designTokens.base.tessorTextColorDanger },
  ],
  [
    'other values stand',
    () => (
      <TessorBody size={15} color="darkRed" weight="700">
        text
      </TessorBody>
    ),
    { fontSize: 15, color: 'darkRed', fontWeight: '700' },
  ],
])('%s', (_, text, style) => {
  // Compares just the keys that a row names. For `xsmall`, the font size 14 times the multiplier
  // 1.5 gives the line height 21.
  expect(styleOf(text())).toMatchObject(style)
})

// `Body` has a font size of 20 here, so its lines need 1.25 * 20 = 25. Its own line height is 20,
// and half of the missing 5 comes off each margin: 0 - 2.5, 8 - 2.5 = 5.5 and 4 - 2.5 = 1.5. A
// line height of 30 is enough, so that style comes back unchanged, with `margin` still in one
// piece.
test.each<[string, TextStyle, TextStyle]>([
  ['without a margin', {}, { marginTop: -2.5, marginBottom: -2.5 }],
  ['inside of its margins', { margin: 8, marginBottom: 4 }, { marginTop: 5.5, marginBottom: 1.5 }],
  ['with a line height that is large enough', { lineHeight: 30, margin: 8 }, { lineHeight: 30, margin: 8 }],
])('lines stand apart, but a single one takes no more room: %s', (_, style, expected) => {
  expect(styleOf(<Body style={style}>text</Body>)).toMatchObject({ lineHeight: 25, ...expected })
})

test('screen readers find the headings', () => {
  render(
    <ZeltoContext theme={theme}>
      <Heading>One</Heading>
      <Heading3>Two</Heading3>
      <Label>None</Label>
    </ZeltoContext>,
  )
  expect(screen.getAllByRole('header')).toHaveLength(2)
})

test('a link in a text opens only what the app opens', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  for (const link of ['https://example.com/a', 'javascript:alert(1)']) {
    render(
      <ZeltoContext theme={theme}>
        <TessorTextLink link={link}>{link}</TessorTextLink>
      </ZeltoContext>,
    )
    fireEvent.press(screen.getByText(link))
  }
  // Both links were pressed, so a single call means that the second one never got as far as
  // `openURL`.
  expect(open.mock.calls).toEqual([['https://example.com/a']])
})

test('on Android a switch presses a link, too, and only once', () => {
  const system = jest.replaceProperty(platform, 'platformName', 'android')
  const onLinkPress = jest.fn()
  render(
    <ZeltoContext theme={theme}>
      <TessorTextLink link="a" onLinkPress={onLinkPress}>
        text
      </TessorTextLink>
    </ZeltoContext>,
  )
  const link = screen.getByText('text')
  // Fires each action that the link offers, whatever its name. Two actions that both followed the
  // link would show up as two calls.
  for (const { name } of link.props.accessibilityActions)
    fireEvent(link, 'accessibilityAction', { nativeEvent: { actionName: name } })
  expect(onLinkPress.mock.calls).toEqual([['a']])
  system.restore()
})

test.each([
  ['AppText', AppText],
  ['Body', Body],
  ['Heading3', Heading3],
])('%s marks only what has no translation as English', (_, Text) => {
  const show = (id: string, more?: string) =>
    render(
      <ZeltoContext theme={theme}>
        <IntlProvider locale="es" messages={{ translated: 'text', untranslated: '' }} onError={noop}>
          <Text message={{ id, defaultMessage: 'text' }}>{more}</Text>
        </IntlProvider>
      </ZeltoContext>,
    )
  const languageOf = (id: string, more?: string) =>
    show(id, more).getByText(/text/).props.accessibilityLanguage
  expect(languageOf('untranslated')).toBe('en')
  expect(languageOf('translated')).toBeUndefined()
  // Texts of a server, or of Spanish parts.
  expect(languageOf('in no catalog')).toBeUndefined()
  // One mark covers the whole element, so it can't stand when the children are Spanish.
  expect(languageOf('untranslated', ': más')).toBeUndefined()
})

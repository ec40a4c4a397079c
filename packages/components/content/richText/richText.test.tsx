/*
 * Renders `RichText` with small hand-made blocks and checks what a reader would see and press. The
 * helpers at the top build the blocks, `show` mounts them inside the theme with two mock handlers,
 * and `texts` reads the result back in order. Together the tests cover nested lists, callouts,
 * tables, videos and content that has nothing to show.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ContentBlock, type TextBlock } from '@zelto/wire/content'
import { Linking } from 'react-native'
import { ZeltoContext } from '../../context/ZeltoContext'
import { RichText } from './RichText'

const theme = designTokens.base
/**
 * `own` is spread last, so it can add list fields or a style and could also replace the children.
 */
const block = (text: string, own?: Partial<TextBlock>): TextBlock => ({
  _type: 'block',
  children: [{ _type: 'span', text }],
  ...own,
})
const item = (listItem: string, level: number, text: string, style?: string) =>
  block(text, { listItem, level, style })
/**
 * The span's mark "a" refers to the definition with the `_key` "a", which holds the address. The
 * address is also the visible text, so a test can find the link by it.
 */
const link = (href: string): TextBlock => ({
  _type: 'block',
  markDefs: [{ _key: 'a', _type: 'link', href }],
  children: [{ _type: 'span', text: href, marks: ['a'] }],
})

/**
 * Both mocks are shared by the tests below, and one test compares the full list of link presses.
 * Another test that presses a link outside a callout could therefore change that result.
 */
const handleLinkPress = jest.fn()
const handleOpenVideo = jest.fn()
const show = (...blocks: ContentBlock[]) =>
  render(
    <ZeltoContext theme={theme}>
      <RichText blocks={blocks} handleLinkPress={handleLinkPress} handleOpenVideo={handleOpenVideo} />
    </ZeltoContext>,
  )
/**
 * Hidden elements are included, so that bullets and numbers are found even if screen readers skip
 * them. The children of a text may be one string or an array, and `flat` and `join` make one
 * string of either.
 */
const texts = () =>
  screen
    .getAllByText(/./, { includeHiddenElements: true })
    .map(({ props }) => [props.children].flat().join(''))

test('lists are numbered or have the bullets of their levels, and hold those below them', () => {
  show(
    item('number', 1, 'Wash'),
    item('bullet', 2, 'with soap'),
    item('bullet', 3, 'a lot of it'),
    item('number', 1, 'Measure', 'h3'),
    item('bullet', 2, 'twice'),
    item('number', 1, 'Rest'),
    item('square', 1, 'Nothing'),
  )
  // Bullets nested below an item don't interrupt the numbering: "Wash", "Measure" and "Rest" have
  // the indexes 0, 1 and 2 in their list, so they show 1, 2 and 3. "Nothing" is missing because
  // its kind, "square", is neither a bullet nor a number.
  expect(texts()).toEqual([
    '1',
    'Wash',
    '◦',
    'with soap',
    '•',
    'a lot of it',
    '2',
    'Measure',
    '◦',
    'twice',
    '3',
    'Rest',
  ])
  expect(screen.getByRole('header')).toHaveTextContent('Measure')
  // The first list item is "Wash". Finding the text of level 3 within it shows that deeper lists
  // are rendered inside their item, not after it.
  const [first] = screen.UNSAFE_getAllByProps({ role: 'listitem' })
  expect(within(first!).getByText('a lot of it')).toBeTruthy()
})

test('a callout colours its texts by their styles, and its links open in the browser', () => {
  // The mock keeps the test from really opening an address and records which one was asked for.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  const [outside, inside] = ['https://outside.example', 'https://inside.example']
  const contents = [
    block('No colour'),
    block('Purple', { style: 'purple' }),
    link(inside),
    { _type: 'video', url: 'a.mp4' } as const,
  ]
  show(link(outside), { _type: 'calloutBlock', color: 'green', title: 'Note', contents })
  expect(screen.getByText('Note')).toHaveStyle({ color: theme.calloutGreenTextColor })
  // The callout is green, but that colours only its title. A text inside goes by its own style,
  // and without one it is blue.
  expect(screen.getByText('No colour')).toHaveStyle({ color: theme.calloutBlueTextColor })
  expect(screen.getByText('Purple')).toHaveStyle({ color: theme.calloutPurpleTextColor })
  expect(screen.queryByLabelText('Play video')).toBeNull()
  fireEvent.press(screen.getByText(outside))
  fireEvent.press(screen.getByText(inside))
  // Comparing both lists of calls at once also shows that neither link reached the other's target.
  expect([handleLinkPress.mock.calls, openURL.mock.calls]).toEqual([[[outside]], [[inside]]])
})

test('a table has its headers in bold, and a video goes to its handler', () => {
  const rows = [{ cells: ['Food', 'Carbs'] }, { cells: ['Egg', '1 g'] }]
  show({ _type: 'tableField', table: { rows }, useColumnHeaders: true }, { _type: 'video', url: 'a.mp4' })
  const bold = { fontWeight: '700' } as const
  for (const text of ['Food', 'Carbs']) expect(screen.getByText(text)).toHaveStyle(bold)
  for (const text of ['Egg', '1 g']) expect(screen.getByText(text)).not.toHaveStyle(bold)
  fireEvent.press(screen.getByLabelText('Play video'))
  expect(handleOpenVideo).toHaveBeenCalledWith('a.mp4')
})

test('what has nothing to show is left out, and an unknown mark changes nothing', () => {
  // The library warns about marks it has no component for. The mock keeps that out of the test
  // output and lets the warning be checked below.
  const warn = jest.spyOn(console, 'warn').mockReturnValue()
  show(
    { _type: 'image', caption: 'No picture at all' },
    { _type: 'image', asset: {}, caption: 'Only a caption' },
    { _type: 'tableField' },
    { _type: 'poll' } as unknown as ContentBlock,
    { _type: 'block', children: [{ _type: 'span', text: 'Marked', marks: ['highlight'] }] },
  )
  expect(screen.getByText('Marked')).toBeTruthy()
  // Just the caption of the second image and "Marked" are left. The first image has no asset, so
  // its caption is dropped too, while an empty asset is enough to keep one.
  expect(texts()).toHaveLength(2)
  expect(texts()[0]).toBe('Only a caption')
  expect(warn.mock.calls.flat().join()).toMatch('highlight')
  warn.mockRestore()
})

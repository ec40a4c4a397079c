/*
 * Renders the notices within the base theme and checks them by their roles, texts and flattened
 * styles. Each test goes through `within`, which supplies the context with the theme. The test of
 * the modal replaces the timers by fake ones, so that it can step through the one-second wait
 * exactly, and restores them at its end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { Modal, StyleSheet, Text } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { Callout } from './Callout'
import { EmptyContentFallback } from './EmptyContentFallback'
import { ModalHalfColor } from './ModalHalfColor'

/**
 * The expected colours come from the same theme that is rendered, so the tests don't depend on the
 * values of the tokens.
 */
const { base } = designTokens
const within = (element: React.ReactElement) => <ZeltoContext theme={base}>{element}</ZeltoContext>

// `titleIntent` differs from `intent` to show that the title is coloured separately from the
// buttons. The second action asks for "solid", yet is expected to have a transparent background
// and a coloured border.
test('the actions of a callout have its colours', () => {
  const onPress = jest.fn()
  render(
    within(
      <Callout
        intent="info"
        titleIntent="default"
        title="Title"
        primaryActionProps={{ labelMessage: 'First', onPress }}
        secondaryActionProps={{ labelMessage: 'Second', appearance: 'solid', onPress }}
      />,
    ),
  )
  // Merges nested lists of styles into one object, in which later entries win, so that single
  // properties can be compared.
  const styleOf = (element: { props: { style?: unknown } }) =>
    StyleSheet.flatten(element.props.style as object)
  const [first, second] = screen.getAllByRole('button')
  const { calloutInfoButtonColor: color } = base
  expect(styleOf(screen.getByText('Title'))).toMatchObject({ color: base.calloutDefaultFontColor })
  expect(styleOf(first!)).toMatchObject({ backgroundColor: color })
  expect(styleOf(second!)).toMatchObject({ backgroundColor: 'transparent', borderColor: color })
  // Both actions share one mock, so a count of 1 also shows that a press doesn't set off both.
  fireEvent.press(second!)
  expect(onPress).toHaveBeenCalledTimes(1)
})

// The modal is open for 900 ms, closed for 100 and then opened again. The wait goes on while it is
// closed, so its 1000 ms are over by then and the confetti shows at once. A wait that started over
// with each opening would fail here.
test('what comes up behind the celebration waits a second, but only the first time', () => {
  jest.useFakeTimers()
  const onClose = jest.fn()
  const modal = (isVisible: boolean) =>
    within(
      <ModalHalfColor
        {...{ isVisible, onClose }}
        titleMessage="Great"
        overlayComponent={<Text>Confetti</Text>}
      />,
    )
  const { rerender } = render(modal(true))
  act(() => jest.advanceTimersByTime(900))
  expect(screen.queryByText('Confetti')).toBeNull()
  rerender(modal(false))
  act(() => jest.advanceTimersByTime(100))
  rerender(modal(true))
  expect(screen.getByText('Confetti')).toBeTruthy()
  // React Native sends this event for Android's back button, for instance. The close button in the
  // card isn't involved.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')
  expect(onClose).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test('an own picture takes the place of the illustration, and texts without words take no room', () => {
  render(
    within(
      <EmptyContentFallback
        defaultImageType="error"
        image={<Text>Own</Text>}
        mainText="{kept}"
        subText=""
        actions={<Text>Action</Text>}
      />,
    ),
  )
  // The children of a text can be one string or a list of pieces. Joining them gives one string
  // for each element, in the order of rendering.
  const texts = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''))
  expect(texts).toEqual(['Own', '{kept}', 'Action'])
})

test('without the picture that a website asks for, the texts show all the same', () => {
  // The cast gets an unknown name past the type checker, as a caller without types would.
  render(within(<EmptyContentFallback defaultImageType={'unknown' as 'empty'} mainText="No results" />))
  expect(screen.getByText('No results')).toBeTruthy()
})

/*
 * Renders cards and feedback controls inside a `ZeltoContext`, presses them by their visible
 * names, and checks the callbacks and what is on screen. Several tests call `show` more than once.
 * `screen` then looks at the latest render only, so assertions about one state have to come before
 * the next `show`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { Linking } from 'react-native'
import { Button } from '../buttons/Button'
import { ZeltoContext } from '../context/ZeltoContext'
import { FeedbackContainer } from './FeedbackContainer'
import { InChatListCard } from './InChatListCard'
import { LinkTile } from './LinkTile'
import { ListCard } from './ListCard'

const show = (element: React.ReactElement) =>
  render(
    <ZeltoContext theme={designTokens.base} locale="en">
      {element}
    </ZeltoContext>,
  )

/**
 * Presses in the given order. `getByRole` throws if a name matches no button or several, so a
 * missing button fails the test here.
 */
const press = (...names: string[]) =>
  names.forEach(name => fireEvent.press(screen.getByRole('button', { name })))
/**
 * Throws if nothing is selected, instead of returning an empty list.
 */
const selected = () =>
  screen.getAllByRole('button', { selected: true }).map(it => it.props.accessibilityLabel)

test('in the chat the first opinion stands; elsewhere it can change', () => {
  const onFeedback = jest.fn()
  show(<InChatListCard onFeedback={onFeedback} />)
  press('Yes', 'No')
  expect(onFeedback.mock.calls).toEqual([['like']])
  expect(selected()).toEqual(['Yes'])

  const [like, dislike] = [jest.fn(), jest.fn()]
  show(<FeedbackContainer feedback="like" like={like} dislike={dislike} />)
  expect(selected()).toEqual(['Yes'])
  // The `feedback` property stays "like" throughout, so the final "No" comes from the container's
  // own state. The handlers run even for an answer that is already selected: "Yes" counts once and
  // "No" twice.
  press('Yes', 'No', 'No')
  expect([like, dislike].map(({ mock }) => mock.calls.length)).toEqual([1, 2])
  expect(selected()).toEqual(['No'])
})

test('a row in the chat shows its item only if it can be pressed', () => {
  const item = { title: 'Eggs' }
  show(<InChatListCard item={item} header />)
  expect(screen.queryByText('Eggs')).toBeNull()
  show(<InChatListCard item={item} onPress={() => {}} />)
  expect(screen.getByText('Eggs')).toBeTruthy()
})

test('a list card shows nutrition facts only with a serving, and a separator only before something', () => {
  const item = { typeInfo: 'Food', carbs: '8 g' }
  show(<ListCard item={item} />)
  expect(screen.queryByText('8 g')).toBeNull()
  // An exact match, so a separator left dangling after "Food" would fail here.
  expect(screen.getByText('Food')).toBeTruthy()
  show(<ListCard item={{ ...item, servingSize: '1 cup' }} cardFeedback="Submitted" />)
  expect(screen.getByText('8 g')).toBeTruthy()
  expect(screen.getByText('Food · Submitted')).toBeTruthy()
})

test('the line beside the feedback belongs to the card, but is no button of its own', () => {
  const [onPress, onSubmit] = [jest.fn(), jest.fn()]
  const feedback = <Button appearance="link" labelMessage="Not helpful?" onPress={onSubmit} />
  show(<ListCard item={{ title: 'Eggs', typeInfo: 'Food', onPress }} cardFeedback={feedback} />)
  expect(screen.getAllByRole('button')).toHaveLength(2)
  // A pattern, because the separator follows "Food" in the same text when the feedback is an
  // element. The press bubbles up to the card's handler.
  fireEvent.press(screen.getByText(/^Food/))
  expect(onPress).toHaveBeenCalledTimes(1)
  fireEvent.press(screen.getByText('Not helpful?'))
  // The card's count is still 1, so pressing the inner button doesn't also press the card.
  expect([onPress, onSubmit].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})

test('a tile opens its address only if nobody handles its press, and only an address that may be opened', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  const onTilePress = jest.fn()
  const url = 'https://example.com/a'
  // In turn: the handler takes the press, the address opens, the scheme is refused, and there is
  // nothing to open. Hence one call of each mock.
  for (const tile of [{ url, onTilePress }, { url }, { url: 'javascript:alert(1)' }, {}]) {
    show(<LinkTile title="Eating out" {...tile} />)
    fireEvent.press(screen.getByText('Eating out'))
  }
  expect(onTilePress).toHaveBeenCalledTimes(1)
  expect(open.mock.calls).toEqual([[url]])
})

/*
 * Checks that `useCards` judges an upload without a response by comparing the stored lists from
 * before and after it. The first load fails, so `addCard` has to fetch the list from before by
 * itself.
 */
import { act, renderHook } from '@testing-library/react-native'
import { noop } from '@zelto/utils/noop'
import { editorMessages } from '../editorMessages'
import { useCards } from './useCards'

jest.mock('./useCardImages', () => ({ useCardImages: () => [] }))

test('a card whose answer got lost counts as stored, also if there was no list before', async () => {
  // Answers are used up in call order: the failed first load, then the empty list that `addCard`
  // takes as `before`.
  const get = jest.fn().mockRejectedValueOnce(new Error('500')).mockResolvedValueOnce([])
  const show = jest.fn()
  const { result } = renderHook(() =>
    useCards({
      patientId: 'p1',
      client: { get, post: get, patch: get },
      coverageId: 'c1',
      logEvent: noop,
      notice: { shown: undefined, show, close: noop },
    }),
  )
  await act(async () => undefined)
  expect(show).toHaveBeenCalledWith(editorMessages.fetchImagesError, expect.any(Function))
  show.mockClear()

  const card = { id: { value: 'r1' } }
  get.mockResolvedValueOnce([card])
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('lost'))
  await act(() => result.current.addCard(new File(['card'], 'card.png')))
  expect(result.current.references).toEqual([card])
  expect(show).not.toHaveBeenCalled()
})

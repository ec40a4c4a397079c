/*
 * Tests the filter bar and the search box by rendering them in a `ZeltoContext` with the base
 * theme, pressing what a person would press, and comparing the calls that reach the callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { ZeltoContext } from '../context/ZeltoContext'
import { type Status } from './BinaryFilter'
import { GenericFilterBar } from './GenericFilterBar'
import { SearchBox, SearchResult } from './SearchBox'

test('all filters but the disabled ones are switched at once or one by one', () => {
  const changed = jest.fn()
  const filter = (id: string, status: (typeof Status)[keyof typeof Status]) => ({
    id,
    title: { id: `test.${id}`, defaultMessage: id },
    status,
  })
  render(
    <ZeltoContext theme={designTokens.base}>
      <GenericFilterBar
        filterCategories={[filter('a', 'active'), filter('b', 'inactive'), filter('c', 'disabled')]}
        onFilterChange={active => changed(active.map(({ id }) => id).join())}
      />
    </ZeltoContext>,
  )
  // Six presses give five calls, because the one on the disabled "c" does nothing. "Deselect All"
  // can be found only after the first press, which makes a and b active and so changes the
  // button's label.
  for (const name of ['Select All', 'Deselect All', 'c', 'b', 'a', 'b'])
    fireEvent.press(screen.getByText(name))
  // An empty selection is joined to ''. The fourth call is 'a,b' although b was pressed before a:
  // the order is that of the filters.
  expect(changed.mock.calls.flat()).toEqual(['a,b', '', 'b', 'a,b', 'a'])
})

test('a search box searches for its text, and reports the result that is pressed', () => {
  const searched = jest.fn()
  const chosen = jest.fn()
  const box = (props: object) => (
    <ZeltoContext theme={designTokens.base}>
      <SearchBox
        value="re"
        placeholderMessage="City"
        onSubmitText={searched}
        onSelectResult={chosen}
        {...props}
      />
    </ZeltoContext>
  )
  render(box({}))
  fireEvent.press(screen.getByLabelText('Search'))
  fireEvent(screen.getByPlaceholderText('City'), 'submitEditing')
  expect(searched.mock.calls).toEqual([['re'], ['re']])
  // This result has no value of its own, so its text is what gets reported.
  screen.rerender(box({ showSearchResults: true, children: <SearchResult>Reno</SearchResult> }))
  fireEvent.press(screen.getByText('Reno'))
  expect(chosen).toHaveBeenCalledWith('Reno')
  // Without children there are no rows, but the pane gets them through a deferred value. That
  // later render has to finish before the message can be found.
  act(() => screen.rerender(box({ showSearchResults: true, editable: false })))
  expect(screen.getByText('No results')).toBeTruthy()
  fireEvent.press(screen.getByLabelText('Search'))
  // Still the two calls from before: `editable: false` also disables the search button.
  expect(searched).toHaveBeenCalledTimes(2)
})

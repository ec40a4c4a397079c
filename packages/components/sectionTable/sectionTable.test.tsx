/*
 * Renders `SectionTable` and `ShowMoreText` inside a `ZeltoContext`, which supplies the theme and
 * the language. The tests cover how cells are matched to headers, the row for missing data, the
 * path of a menu choice up to the table's owner, and the cutting of long text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { SectionTable } from './SectionTable'
import { ShowMoreText } from './ShowMoreText'

const show = (element: ReactNode, locale = 'en') =>
  render(
    <ZeltoContext theme={designTokens.base} locale={locale}>
      {element}
    </ZeltoContext>,
  )

const columns = [messages.name, messages.state, messages.weight]

test('a cell is found by the header of its column in the language of the reader', () => {
  // `State` is the English header. In Spanish no column looks up that key, so its value never
  // appears.
  const rows = [{ title: 'Ana', columnCells: { Nombre: 'Ana Ruiz', State: 'Nevada' } }]
  show(<SectionTable title={messages.symptoms} {...{ columns, rows }} />, 'es')
  expect(screen.getByTestId(`column${messages.name.id}-cell-container`)).toHaveTextContent('Ana Ruiz')
  expect(screen.queryByText('Nevada')).toBeNull()
})

test('only a table without rows says that there is no data', () => {
  // An empty array is truthy, so the table shows just its header.
  show(<SectionTable title={messages.symptoms} columns={columns} rows={[]} />)
  expect(screen.queryByText('No Data')).toBeNull()
  show(<SectionTable title={messages.symptoms} columns={columns} />)
  expect(screen.getByText('No Data')).toBeTruthy()
})

test('the menu of a row tells what was chosen for which row, and has its own room in the table', () => {
  const chosen = jest.fn()
  // Without entries in `columnCells` the cells are empty, but they are still rendered and have a
  // width.
  const rows = ['Ana', 'José'].map(title => ({ title, columnCells: {} }))
  show(
    <SectionTable
      isEditable
      title={messages.symptoms}
      titleCellWidthPercentage={40}
      onEditMenuButtonClick={chosen}
      {...{ columns, rows }}
    />,
  )
  const cell = screen.getAllByTestId(`column${messages.name.id}-cell-container`)[0]!
  // The title takes 40 percent and the three columns share 55, which leaves 5 for the menu.
  expect(StyleSheet.flatten(cell.props.style).width).toBe(`${55 / 3}%`)
  fireEvent.press(screen.getAllByTestId('edit-menu-button')[1]!)
  fireEvent.press(screen.getByTestId('2-menu-button'))
  expect(chosen).toHaveBeenCalledWith(expect.objectContaining({ id: '2' }), rows[1], 1)
  expect(screen.queryByTestId('edit-menu')).toBeNull()
})

test('a text is cut to its room until more is asked for', () => {
  const layOut = (length: number) => {
    show(<ShowMoreText value={'x'.repeat(length)} />)
    // The default normalizer would trim and collapse the 200 blanks that are shown before the
    // first layout.
    const text = screen.getByText(/^ {200}Show More$/, { normalizer: text => text })
    // 350 divided by the character width of 7 gives room for 50 characters.
    fireEvent(text, 'layout', { nativeEvent: { layout: { width: 350 } } })
  }
  layOut(49)
  expect(screen.getByText('x'.repeat(49))).toBeTruthy()
  expect(screen.queryByTestId('show-more-button')).toBeNull()
  // The limit itself is already cut: 50 >= 50 keeps 49 characters and adds ten dots.
  layOut(50)
  expect(screen.getByText(`${'x'.repeat(49)}..........Show More`)).toBeTruthy()
  fireEvent.press(screen.getByTestId('show-more-button'))
  expect(screen.getByText('x'.repeat(50))).toBeTruthy()
})

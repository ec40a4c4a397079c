import { messages } from '@zelto/translations/messages'
import { memo, type ReactNode, useCallback, useDeferredValue } from 'react'
import { type ViewProps } from 'react-native'
import { FieldPane, OptionsPaneContainer } from '../../behaviour/FieldPane'
import { PaneRows } from '../../behaviour/PaneRows'
import { useFieldPane } from '../../behaviour/useFieldPane'
import { useRowKeys } from '../../behaviour/useRowKeys'
import { Box } from '../../core/layout'
import { useLatest } from '../../hooks/useLatest'
import { type TextInputProps, TextInput } from '../input/TextInputBase'
import { Pressable } from '../Pressable'
import { BodyText } from '../text/Text'
import { type TypeaheadItem } from './useStaticTypeahead'

interface Props<Item extends TypeaheadItem> extends Omit<TextInputProps, 'onChangeText'> {
  /** The items that are offered now. */
  matches: readonly Item[]
  matchingState: 'idle' | 'matching'
  onValueChange: (text: string) => void
  onSelectMatch: (match: Item) => void
}

/** About five rows. The others are reached by scrolling. */
const MAX_HEIGHT = 240

interface RowProps<Item> {
  match: Item
  index: number
  isActive: boolean
  choose: (match: Item) => void
  rowProps: (index: number) => ViewProps
}

const Match = memo(
  <Item extends TypeaheadItem>({ match, index, isActive, choose, rowProps }: RowProps<Item>) => (
    <Pressable {...rowProps(index)} aria-selected={isActive} onPress={() => choose(match)}>
      {({ hovered, pressed }) => (
        <Box padding={1.5} backgroundColor={hovered || pressed || isActive ? 'blue100' : 'white'}>
          <BodyText text={match.label} />
        </Box>
      )}
    </Pressable>
  ),
) as <Item extends TypeaheadItem>(props: RowProps<Item>) => ReactNode

/** A text field that offers the items which match the typed text. */
export const Typeahead = <Item extends TypeaheadItem>({
  matches,
  onValueChange,
  onSelectMatch,
  ...rest
}: Props<Item>) => {
  const { matchingState: _, ...field } = rest
  const { isOpen, setOpen, isShown, focusEvents, pane } = useFieldPane(field)
  // So a typed character shows at once, however many items match.
  const rows = useDeferredValue(matches)
  const latestSelect = useLatest(onSelectMatch)
  const choose = useCallback(
    (match: Item) => {
      setOpen(false)
      latestSelect.current(match)
    },
    [setOpen, latestSelect],
  )
  const keys = useRowKeys({
    count: rows.length,
    query: field.value,
    isOpen,
    onChoose: index => choose(rows[index]!),
    onOpen: () => setOpen(true),
    onClose: () => setOpen(false),
  })
  return (
    <OptionsPaneContainer {...keys.around} isOpen={isOpen}>
      <TextInput
        {...keys.field}
        {...field}
        {...focusEvents}
        onChangeText={text => {
          setOpen(true)
          onValueChange(text)
        }}
      />
      {isShown && (
        <FieldPane {...pane}>
          <Box
            backgroundColor="white"
            borderColor="gray300"
            borderWidth="thin"
            borderRadius="B"
            overflow="hidden"
          >
            {rows.length === 0 && (
              <Box padding={1.5}>
                <BodyText color="gray700" text={messages['components.comboBox.emptyResultsMessage']} />
              </Box>
            )}
            <PaneRows
              rows={rows}
              active={keys.active}
              maxHeight={MAX_HEIGHT}
              list={keys.list}
              render={(match, index) => (
                <Match
                  key={match.value}
                  {...{ match, index, choose }}
                  isActive={index === keys.active}
                  rowProps={keys.row}
                />
              )}
            />
          </Box>
        </FieldPane>
      )}
    </OptionsPaneContainer>
  )
}

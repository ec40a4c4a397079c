import { messages } from '@zelto/translations/messages'
import { memo, type ReactNode } from 'react'
import { type ViewProps } from 'react-native'
import { FieldPane } from '../../behaviour/FieldPane'
import { PaneRows } from '../../behaviour/PaneRows'
import { type useRowKeys } from '../../behaviour/useRowKeys'
import { Box } from '../../core/layout'
import { Pressable } from '../Pressable'
import { BodyText } from '../text/Text'
import { type TypeaheadItem } from './useStaticTypeahead'

/** The height of about five rows. The others are reached by scrolling. */
const MAX_HEIGHT = 240

interface RowProps<Item> {
  match: Item
  index: number
  isActive: boolean
  onChoose: (match: Item) => void
  rowProps: (index: number) => ViewProps
}

// Memoized, so that an arrow key draws only the two rows that it changes.
const MatchRow = memo(
  <Item extends TypeaheadItem>({ match, index, isActive, onChoose, rowProps }: RowProps<Item>) => (
    <Pressable {...rowProps(index)} aria-selected={isActive} onPress={() => onChoose(match)}>
      {({ hovered, pressed }) => (
        <Box padding={1.5} backgroundColor={hovered || pressed || isActive ? 'blue100' : 'white'}>
          <BodyText text={match.label} />
        </Box>
      )}
    </Pressable>
  ),
) as <Item extends TypeaheadItem>(props: RowProps<Item>) => ReactNode

interface Props<Item> extends ViewProps {
  matches: readonly Item[]
  /** Must stay the same function, or each change draws all rows again. */
  onChoose: (match: Item) => void
  keys: ReturnType<typeof useRowKeys>
}

/** The open list of a `Typeahead`, or a sentence that nothing matches. */
export const MatchesPane = <Item extends TypeaheadItem>({
  matches,
  onChoose,
  keys,
  ...pane
}: Props<Item>) => (
  <FieldPane {...pane}>
    <Box backgroundColor="white" borderColor="gray300" borderWidth="thick" borderRadius="B" overflow="hidden">
      {matches.length === 0 && (
        <Box padding={1.5}>
          <BodyText color="gray700" text={messages['components.comboBox.emptyResultsMessage']} />
        </Box>
      )}
      <PaneRows
        rows={matches}
        active={keys.active}
        maxHeight={MAX_HEIGHT}
        list={keys.listProps}
        render={(match, index) => (
          <MatchRow
            key={match.value}
            {...{ match, index, onChoose }}
            isActive={index === keys.active}
            rowProps={keys.rowProps}
          />
        )}
      />
    </Box>
  </FieldPane>
)

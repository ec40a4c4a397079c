import { isAndroid } from '@zelto/platform/name'
import { designTokens } from '@zelto/tokens/designTokens'
import { type MessageDescriptor } from '@zelto/translations/message'
import { FieldPane } from '@zelto/ui-kit/behaviour/FieldPane'
import { PaneRows } from '@zelto/ui-kit/behaviour/PaneRows'
import { type useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { cloneElement, memo, type ReactElement, useCallback } from 'react'
import { type ViewProps } from 'react-native'
import { useTheme } from '../styled'
import { EmptyMessage } from './EmptyMessage'
import { type ChosenValue, getOptionValue, getRowKey, type OptionRow } from './optionRows'

const MAX_HEIGHT = 200

interface Props {
  /** The rows that the caller has read from its children with `getOptionRows`. The pane replaces their `onPress`. */
  rows: OptionRow[]
  onSelect: (value: ChosenValue) => void
  /** Shown in place of the rows if there are none. */
  emptyResultsMessage?: MessageDescriptor
  isThick?: boolean
  /** Makes the pane scroll instead of growing higher than 200. Not on Android, where the page around the pane scrolls. */
  limitHeight?: boolean
  /** Lets the arrow keys choose a row while the text field keeps the focus. */
  rowKeys: ReturnType<typeof useRowKeys>
  /** The handlers for the pane's view: the `pane` of `useFieldPane` or `useDelayedBlur`. */
  events: ViewProps
}

/** The rows to choose from, which open below a text field. */
export const OptionsPane = ({
  rows,
  onSelect,
  emptyResultsMessage,
  isThick = false,
  limitHeight = false,
  rowKeys,
  events,
}: Props) => {
  const theme = useTheme()
  // Stays the same function, so that the memoized rows don't render again when the caller passes another `onSelect`.
  const latestOnSelect = useLatest(onSelect)
  const selectRow = useCallback(
    (row: OptionRow) => latestOnSelect.current(getOptionValue(row)),
    [latestOnSelect],
  )
  return (
    <FieldPane
      {...events}
      style={{
        borderColor: theme.inputBorderColor,
        borderWidth: isThick ? theme.inputThickBorderWidth : theme.inputBorderWidth,
        borderRadius: isThick ? theme.inputThickBorderRadius : theme.inputBorderRadius,
        backgroundColor: theme.optionsPaneBackgroundColor,
        overflow: 'hidden',
      }}
    >
      {rows.length === 0 && <EmptyMessage message={emptyResultsMessage} />}
      <PaneRows
        rows={rows}
        active={rowKeys.active}
        maxHeight={limitHeight && !isAndroid() ? MAX_HEIGHT : undefined}
        list={rowKeys.listProps}
        render={(row, index) => (
          <PaneRow
            key={getRowKey(row, index)}
            row={row}
            index={index}
            isActive={index === rowKeys.active}
            onSelect={selectRow}
            getRowProps={rowKeys.rowProps}
          />
        )}
      />
    </FieldPane>
  )
}

interface PaneRowProps {
  row: OptionRow
  index: number
  /** Whether the arrow keys have reached this row. */
  isActive: boolean
  onSelect: (row: OptionRow) => void
  getRowProps: Props['rowKeys']['rowProps']
}

/** Renders the caller's element with what makes it a row. Memoized, since an arrow key changes only two of many rows. */
const PaneRow = memo(({ row, index, isActive, onSelect, getRowProps }: PaneRowProps) =>
  cloneElement(row as ReactElement<ViewProps & { onPress: () => void }>, {
    ...getRowProps(index),
    'aria-selected': isActive,
    onPress: () => onSelect(row),
    style: [row.props.style, isActive && { backgroundColor: designTokens.primitives.color.oxygenBlue100 }],
  }),
)

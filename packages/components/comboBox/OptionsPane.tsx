import { isAndroid } from '@zelto/platform/name'
import { designTokens } from '@zelto/tokens/designTokens'
import { type MessageDescriptor } from '@zelto/translations/message'
import { FieldPane } from '@zelto/ui-kit/behaviour/FieldPane'
import { PaneRows } from '@zelto/ui-kit/behaviour/PaneRows'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { cloneElement, memo, type ReactElement, type ReactNode, useCallback, useMemo } from 'react'
import { type ViewProps } from 'react-native'
import { useTheme } from '../styled'
import { EmptyMessage } from './EmptyMessage'
import { type ChosenValue, getOptionRows, getOptionValue, getRowKey, type OptionRow } from './optionRows'

const MAX_HEIGHT = 200

/** Lets the arrow keys choose a row while the text field keeps the focus. `useRowKeys` returns all of it. */
interface RowKeys {
  /** The index of the row that the arrow keys have reached, or -1. */
  active: number
  /** The properties for the view around all rows. */
  listProps: ViewProps
  /** Returns the properties for a row. */
  rowProps: (index: number) => ViewProps
}

interface Props {
  onSelect: (value: ChosenValue) => void
  /** Shown in place of the rows if there are none. */
  emptyResultsMessage?: MessageDescriptor
  isThick?: boolean
  /** Makes the pane scroll instead of growing higher than 200. Not on Android, where the page around the pane scrolls. */
  limitHeight?: boolean
  rowKeys: RowKeys
  /** The handlers for the pane's view: the `pane` of `useFieldPane`. */
  events: ViewProps
  /** The rows, normally `Option`s. The pane replaces their `onPress`, so the caller learns of a press by `onSelect`. */
  children?: ReactNode
}

/** The rows to choose from, which open below a text field. */
export const OptionsPane = ({
  onSelect,
  emptyResultsMessage,
  isThick = false,
  limitHeight = false,
  rowKeys,
  events,
  children,
}: Props) => {
  const theme = useTheme()
  const rows = useMemo(() => getOptionRows(children), [children])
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
  getRowProps: RowKeys['rowProps']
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

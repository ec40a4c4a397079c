import { useAnnounced } from '@zelto/platform/announcements'
import { isAndroid } from '@zelto/platform/name'
import { designTokens } from '@zelto/tokens/designTokens'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { FieldPane } from '@zelto/ui-kit/behaviour/FieldPane'
import { PaneRows } from '@zelto/ui-kit/behaviour/PaneRows'
import { type useRowKeys } from '@zelto/ui-kit/behaviour/useRowKeys'
import { noop } from '@zelto/utils/noop'
import {
  Children,
  cloneElement,
  isValidElement,
  memo,
  type ReactElement,
  type ReactNode,
  useMemo,
} from 'react'
import { type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

interface RowProps {
  value?: string | number
  childKey?: string | number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** What choosing a row reports. */
export type ChosenValue = string | number

export const rowsOf = (children: ReactNode) =>
  Children.toArray(children).filter(child => isValidElement<RowProps>(child))

export const valueOf = ({ props }: ReactElement<RowProps>) => (props.value || props.children) as ChosenValue

interface PaneRowProps {
  row: ReactElement<RowProps>
  index: number
  isActive: boolean
  onSelect: (value: ChosenValue) => void
  rowProps?: (index: number) => ViewProps
}

const PaneRow = memo(({ row, index, isActive, onSelect, rowProps }: PaneRowProps) =>
  cloneElement(row as ReactElement<ViewProps & { onPress: () => void }>, {
    ...rowProps?.(index),
    'aria-selected': isActive,
    onPress: () => onSelect(valueOf(row)),
    style: [row.props.style, isActive && { backgroundColor: designTokens.primitives.color.oxygenBlue100 }],
  }),
)

/** Stands in place of the rows when there are none. */
export const EmptyMessage = ({
  message = messages['components.comboBox.emptyResultsMessage'],
}: {
  message?: MessageDescriptor
}) => {
  const text = useMessageText(message)
  return (
    <Base {...useAnnounced(text)} style={{ padding: 10 }}>
      {text}
    </Base>
  )
}

const MAX_HEIGHT = 200

export interface OptionsPaneProps {
  onSelect?: (value: ChosenValue) => void
  emptyResultsMessage?: MessageDescriptor
  isThick?: boolean
  /** The pane is at most 200 high, and scrolls. On Android the page around it does. */
  limitHeight?: boolean
  /** Lets arrow keys choose a row. */
  keys?: Pick<ReturnType<typeof useRowKeys>, 'active' | 'list' | 'row'>
  /** For the element of the pane. */
  events?: ViewProps
  /** Rows: elements, as a rule `Option`, each with a `value` or a text. */
  children?: ReactNode
}

/** The rows that a field offers. */
export const OptionsPane = ({
  onSelect = noop,
  emptyResultsMessage,
  isThick = false,
  limitHeight = false,
  keys,
  events,
  children,
}: OptionsPaneProps) => {
  const theme = useTheme()
  const rows = useMemo(() => rowsOf(children), [children])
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
        active={keys?.active}
        maxHeight={limitHeight && !isAndroid() ? MAX_HEIGHT : undefined}
        list={keys?.list}
        render={(row, index) => (
          <PaneRow
            key={row.props.childKey ?? row.props.value ?? index}
            {...{ row, index, onSelect }}
            rowProps={keys?.row}
            isActive={index === keys?.active}
          />
        )}
      />
    </FieldPane>
  )
}

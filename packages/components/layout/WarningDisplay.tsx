/*
 * Draws a bordered box with an icon, a column for the children and, if the caller gives
 * `onDismiss`, a close button. The look comes from the theme. The box keeps no state of its own,
 * so a press just calls `onDismiss`. The outer view takes the caller's `style`, the inner row the
 * margins and the test ID.
 */
import { CloseSymbol, WarningIcon } from '@zelto/icons/svgIcons'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { type StyleProp, type ViewStyle } from 'react-native'
import { styled, useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

const Box = styled.View(({ theme }) => ({
  marginBottom: theme.warningDisplayMarginBottom,
  borderRadius: theme.warningDisplayBorderRadius,
  borderWidth: theme.warningDisplayBorderWidth,
  borderColor: theme.warningDisplayBorderColor,
  borderStyle: theme.warningDisplayBorderStyle,
}))

/**
 * The close button is positioned absolutely and takes no space in the row, so the padding of 25
 * keeps the children from running under it. `marginLeft` wins over `margin`, so `$noLeftMargin`
 * removes the left margin and leaves the other three.
 */
const Content = styled.View<{ $isDismissable: boolean; $noLeftMargin?: boolean }>(
  ({ theme, $isDismissable, $noLeftMargin }) => ({
    flexDirection: 'row',
    flexShrink: 1,
    position: 'relative',
    margin: theme.warningDisplayContentMargin,
    marginLeft: $noLeftMargin ? 0 : theme.warningDisplayContentMargin,
    paddingRight: $isDismissable ? 25 : 0,
  }),
)

const Column = styled.View(({ theme }) => ({
  flexShrink: 1,
  width: '100%',
  paddingLeft: theme.warningDisplayInnerContentPaddingLeft,
}))

interface Props {
  /** Adds a close button. The caller then has to remove the box. */
  onDismiss?: () => void
  noLeftMargin?: boolean
  testId?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A box with a warning sign before its children. */
export const WarningDisplay = ({ onDismiss, noLeftMargin, testId, style, children }: Props) => {
  const theme = useTheme()
  // Read even without a close button, as hooks have to run in the same order in each render.
  const closeLabel = useMessageText(messages.close)
  return (
    <Box style={style}>
      <Content $isDismissable={!!onDismiss} $noLeftMargin={noLeftMargin} testID={testId}>
        <WarningIcon color={theme.warningDisplayWarnIconColor} width={18} height={18} />
        <Column>{children}</Column>
        {onDismiss && (
          <PressTarget
            accessibilityLabel={closeLabel}
            hitSlop={12}
            pressedOpacity={0.2}
            onPress={onDismiss}
            style={{
              position: 'absolute',
              top: theme.warningDisplayDismissTop,
              right: theme.warningDisplayDismissRight,
            }}
          >
            <CloseSymbol style={{ color: theme.warningDisplayCloseIconColor }} />
          </PressTarget>
        )}
      </Content>
    </Box>
  )
}

import { designTokens } from '@zelto/tokens/designTokens'
import { type ReactNode } from 'react'
import {
  ActivityIndicator,
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { ButtonFrame, type ButtonFrameProps } from './ButtonFrame'
import { CONTENT_HEIGHT, labelColor, labelStyle } from './buttonLook'
import { useLoadingFade } from './useLoadingFade'

export interface ButtonProps extends Omit<ButtonFrameProps, 'children'> {
  /** Overrides parts of the label's style. */
  labelStyle?: StyleProp<TextStyle>
  /** How much the label grows with the phone's font size. By default there is no limit. */
  maxFontSizeMultiplier?: number
  iconBefore?: ReactNode
  iconAfter?: ReactNode
}

/** A button with a label, and an icon on either side if one is given. While `loading`, a spinner takes their place. */
export const Button = ({
  labelStyle: extraLabelStyle,
  maxFontSizeMultiplier,
  iconBefore,
  iconAfter,
  ...frameProps
}: ButtonProps) => {
  const theme = useTheme()
  const label = useMessageText(frameProps.labelMessage)
  const { contentOpacity, isSpinnerShown } = useLoadingFade(!!frameProps.loading)
  return (
    <ButtonFrame {...frameProps}>
      <View style={styles.content}>
        {isSpinnerShown && (
          <ActivityIndicator
            aria-hidden
            style={StyleSheet.absoluteFill}
            // The spinner has the colours of the base theme, even where the label has those of another one.
            color={labelColor(designTokens.base, frameProps)}
          />
        )}
        <Animated.View style={{ opacity: contentOpacity }}>
          <Row style={styles.labelAndIcons}>
            {/* In browsers a long label would squeeze an icon that has no view around it. */}
            {iconBefore && <View>{iconBefore}</View>}
            <Text
              maxFontSizeMultiplier={maxFontSizeMultiplier}
              style={[labelStyle(theme, frameProps), extraLabelStyle]}
            >
              {label}
            </Text>
            {iconAfter && <View>{iconAfter}</View>}
          </Row>
        </Animated.View>
      </View>
    </ButtonFrame>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', minHeight: CONTENT_HEIGHT },
  labelAndIcons: { gap: 8 },
})

import { hasNativeDriver } from '@zelto/platform/name'
import { designTokens } from '@zelto/tokens/designTokens'
import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react'
import {
  ActivityIndicator,
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native'
import { Row, Spacer } from '../layout/layout'
import { styled, useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { ButtonFrame, type ButtonFrameProps } from './ButtonFrame'
import { CONTENT_HEIGHT, labelColor, labelStyle } from './buttonLook'

const FADE_MS = 100

const Content = styled.View({ alignItems: 'center', justifyContent: 'center', minHeight: CONTENT_HEIGHT })

export interface ButtonProps extends Omit<ButtonFrameProps, 'children'> {
  labelStyle?: StyleProp<TextStyle>
  iconBefore?: ReactNode
  iconAfter?: ReactNode
}

/** The opacity of the label, and whether the spinner is shown: it appears once the label has faded out. */
const useLoading = (loading: boolean) => {
  const [opacity] = useState(() => new Animated.Value(1))
  const [isSpinning, setSpinning] = useState(false)
  const hasLoaded = useRef(false)
  useEffect(() => {
    if (!loading && !hasLoaded.current) return
    hasLoaded.current = true
    const fade = Animated.timing(opacity, {
      toValue: loading ? 0 : 1,
      duration: FADE_MS,
      useNativeDriver: hasNativeDriver,
    })
    fade.start(({ finished }) => finished && setSpinning(loading))
    return () => fade.stop()
  }, [loading, opacity])
  return { opacity, isSpinning }
}

export const Button = ({ labelStyle: extraLabelStyle, iconBefore, iconAfter, ...frame }: ButtonProps) => {
  const theme = useTheme()
  const label = useMessageText(frame.labelMessage)
  const { opacity, isSpinning } = useLoading(!!frame.loading)
  const items = [
    // In a browser an icon that isn't in a view shrinks beside a long label.
    iconBefore && <View key="before">{iconBefore}</View>,
    <Text key="label" style={[labelStyle(theme, frame), extraLabelStyle]}>
      {label}
    </Text>,
    iconAfter && <View key="after">{iconAfter}</View>,
  ].filter(item => item !== undefined && item !== null && item !== false)
  return (
    <ButtonFrame {...frame}>
      <Content>
        {isSpinning && (
          <ActivityIndicator
            aria-hidden
            style={StyleSheet.absoluteFill}
            color={labelColor(designTokens.base, frame)}
          />
        )}
        <Animated.View style={{ opacity }}>
          <Row>
            {items.map((item, i) => (
              // The order never changes, so the index can be the key.
              <Fragment key={i}>
                {i > 0 && <Spacer width={8} height={1} />}
                {item}
              </Fragment>
            ))}
          </Row>
        </Animated.View>
      </Content>
    </ButtonFrame>
  )
}

import { platformName } from '@zelto/platform/name'
import { type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { FormElementLabel, type FormElementLabelProps } from './FormElementLabel'

// In a browser, each view is a stacking context: a list that opens from the field would disappear behind the fields below.
// With the z-index "auto", which phones don't know, it isn't one.
const noStackingContext = platformName === 'web' && { zIndex: 'auto' as unknown as number }

interface Props extends FormElementLabelProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Shows a label, and the field below it. */
export const LabeledFormElement = ({ style, children, ...label }: Props) => (
  <View style={style}>
    <FormElementLabel {...label} />
    <Row style={[{ marginTop: useTheme().formElementLabelSpacing }, noStackingContext]}>{children}</Row>
  </View>
)

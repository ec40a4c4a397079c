import { platformName } from '@zelto/platform/name'
import { type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { FormElementLabel, type FormElementLabelProps } from './FormElementLabel'

// Lets a list that opens from a field cover the fields below. Only browsers support "auto".
const unstacked = platformName === 'web' && { zIndex: 'auto' as unknown as number }

interface Props extends FormElementLabelProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A field under its label. */
export const LabeledFormElement = ({ style, children, ...label }: Props) => (
  <View style={style}>
    <FormElementLabel {...label} />
    <Row style={[{ marginTop: useTheme().formElementLabelSpacing }, unstacked]}>{children}</Row>
  </View>
)

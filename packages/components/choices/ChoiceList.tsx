import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { type ReactElement, useId } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { FieldError } from '../forms/FieldError'
import { type LabeledFieldProps } from '../forms/LabeledFieldProps'
import { LabeledFormElement } from '../forms/LabeledFormElement'
import { useMessageName } from '../text/useMessageText'

export interface FieldOption {
  value: string
  label?: ZeltoIntlMessage
  description?: ZeltoIntlMessage
  /** The name of an icon, for radios. */
  icon?: string
}

export interface ChoiceListProps extends Pick<
  LabeledFieldProps,
  'labelMessage' | 'helperText' | 'isLarge' | 'testID'
> {
  options: FieldOption[]
  /** What a screen reader calls the options if they have no label. */
  nameMessage?: ZeltoIntlMessage
  style?: StyleProp<ViewStyle>
}

interface Props extends Omit<ChoiceListProps, 'options'> {
  role: 'group' | 'radiogroup'
  direction: 'row' | 'column'
  error?: ZeltoIntlMessage
  keys?: ViewProps
  children: ReactElement[]
}

/** The options of a list under their label, and its error below them. */
export const ChoiceList = ({
  role,
  direction,
  error,
  keys,
  nameMessage,
  testID,
  style,
  children,
  ...label
}: Props) => {
  const helperId = useId()
  const errorId = useId()
  return (
    <LabeledFormElement {...label} helperId={helperId} style={style}>
      <View style={{ width: '100%' }}>
        <View
          {...keys}
          role={role}
          accessibilityLabel={useMessageName(label.labelMessage ?? nameMessage) || undefined}
          aria-describedby={describedBy(!!label.helperText && helperId, !!error && errorId)}
          testID={testID}
          style={{
            width: '100%',
            flexDirection: direction,
            flexWrap: direction === 'row' ? 'wrap' : 'nowrap',
            gap: 10,
          }}
        >
          {children}
        </View>
        <FieldError nativeID={errorId} message={error} />
      </View>
    </LabeledFormElement>
  )
}

import { Path, Svg } from '@zelto/platform/drawing'
import { keepColors } from '@zelto/theme/keepColors'
import { type ComponentProps } from 'react'
import { View } from 'react-native'
import { Circle, Flex } from '../../core/layout'
import { colors, spacing } from '../../core/tokens'
import { getBorderColor } from '../input/inputState'

// All checkboxes and radios of the kit use `Indicator`. The other components are its parts, for callers that draw a checkbox or
// radio of their own:
//
// |          | frame             | mark while chosen |
// | -------- | ----------------- | ----------------- |
// | checkbox | `CheckmarkBox`    | `Checkmark`       |
// | radio    | `RadioInputOuter` | `RadioInputFill`  |

export type ChoiceVariant = 'large' | 'small'

interface PartProps {
  variant?: ChoiceVariant
  disabled?: boolean
}

/** The sizes of both frames and of the mark in a radio, in units of the spacing scale. */
const SIZES = {
  small: { frame: 2.5, radioFill: 1.5 },
  large: { frame: 3, radioFill: 2 },
}

/** Websites without types can pass an unknown variant. It gets the usual size. */
const knownVariant = (variant: ChoiceVariant) => (variant === 'small' ? 'small' : 'large')

type CheckmarkBoxProps = ComponentProps<typeof Flex> & PartProps & { isChecked?: boolean }

/** The box of a checkbox. */
export const CheckmarkBox = ({
  isChecked = false,
  variant = 'large',
  disabled = false,
  ...rest
}: CheckmarkBoxProps) => {
  const side = spacing(SIZES[knownVariant(variant)].frame)
  const enabledBackground = isChecked ? 'blueBase' : 'white'
  return (
    <Flex
      align="center"
      justify="center"
      width={side}
      height={side}
      borderRadius="A"
      borderWidth="thin"
      backgroundColor={disabled ? 'gray100' : enabledBackground}
      borderColor={isChecked && !disabled ? 'blueBase' : getBorderColor('idle')}
      {...rest}
    />
  )
}

const TICKS = {
  small: { size: 10, path: 'M8.75 1.25 4.03 8.3a1.1 1.1 0 0 1-1.75.09L1.25 6.75' },
  large: { size: 14, path: 'M12.63 1.38 5.32 11.93a1.4 1.4 0 0 1-2.22.07L1.38 9.63' },
}

/** The tick in the box of a checked checkbox. */
export const Checkmark = ({
  variant = 'large',
  disabled = false,
  testID,
}: PartProps & { testID?: string }) => {
  const { size, path } = TICKS[knownVariant(variant)]
  return (
    <View testID={testID}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none">
        <Path
          d={path}
          stroke={disabled ? colors.gray700 : colors.white}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  )
}

type CircleProps = Omit<ComponentProps<typeof Circle>, 'size'> & PartProps

/** The ring of a radio. */
export const RadioInputOuter = ({ variant = 'large', disabled, ...rest }: CircleProps) => (
  <Circle
    size={spacing(SIZES[knownVariant(variant)].frame)}
    borderWidth="thin"
    borderColor={getBorderColor('idle')}
    backgroundColor={disabled ? 'gray100' : 'white'}
    {...rest}
  />
)

/** The filling in the ring of a selected radio. */
export const RadioInputFill = ({ variant = 'large', disabled, ...rest }: CircleProps) => (
  <Circle
    size={spacing(SIZES[knownVariant(variant)].radioFill)}
    backgroundColor={disabled ? 'gray700' : 'blueBase'}
    {...rest}
  />
)

interface IndicatorProps extends PartProps {
  role: 'checkbox' | 'radio'
  isChosen: boolean
  /** The test id of the whole checkbox or radio, from which those of the indicator are made. */
  testID?: string
}

/** What shows whether a checkbox or radio is chosen. Screen readers hear that from the element around it. */
export const Indicator = ({ role, isChosen, testID, ...look }: IndicatorProps) => {
  const frameTestID = testID === undefined ? undefined : `${testID}-button`
  const markTestID = testID === undefined ? undefined : `${testID}-button-inner`
  return (
    <View aria-hidden style={isChosen && keepColors}>
      {role === 'checkbox' ? (
        <CheckmarkBox {...look} isChecked={isChosen} testID={frameTestID}>
          {isChosen && <Checkmark {...look} testID={markTestID} />}
        </CheckmarkBox>
      ) : (
        <RadioInputOuter {...look} testID={frameTestID}>
          {isChosen && <RadioInputFill {...look} testID={markTestID} />}
        </RadioInputOuter>
      )}
    </View>
  )
}

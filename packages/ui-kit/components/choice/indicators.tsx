import { Path, Svg } from '@zelto/platform/drawing'
import { type ComponentProps } from 'react'
import { View } from 'react-native'
import { Box, Circle, Flex } from '../../core/layout'
import { colors, spacing } from '../../core/tokens'

export type ChoiceVariant = 'large' | 'small'

interface IndicatorProps {
  variant?: ChoiceVariant
  disabled?: boolean
}

const isSmall = (variant?: ChoiceVariant) => variant === 'small'

export const CheckmarkBox = ({
  isChecked = false,
  variant = 'large',
  disabled = false,
  ...rest
}: ComponentProps<typeof Flex> & IndicatorProps & { isChecked?: boolean }) => {
  const side = spacing(variant === 'large' ? 3 : 2.5)
  const enabledColor = isChecked ? 'blueBase' : 'white'
  return (
    <Flex
      align="center"
      justify="center"
      width={side}
      height={side}
      borderRadius="A"
      borderWidth="thin"
      backgroundColor={disabled ? 'gray100' : enabledColor}
      borderColor={isChecked && !disabled ? 'blueBase' : 'gray300'}
      {...rest}
    />
  )
}

const TICKS = {
  small: { size: 10, d: 'M8.75 1.25 4.03 8.3a1.1 1.1 0 0 1-1.75.09L1.25 6.75' },
  large: { size: 14, d: 'M12.63 1.38 5.32 11.93a1.4 1.4 0 0 1-2.22.07L1.38 9.63' },
}

export const Checkmark = ({
  variant = 'large',
  disabled = false,
  testID,
}: IndicatorProps & { testID?: string }) => {
  const { size, d } = TICKS[isSmall(variant) ? 'small' : 'large']
  return (
    <View testID={testID}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none">
        <Path
          d={d}
          stroke={disabled ? colors.gray700 : colors.white}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  )
}

type CircleProps = Omit<ComponentProps<typeof Circle>, 'size'>

export const RadioInputOuter = ({ variant, disabled, ...rest }: CircleProps & IndicatorProps) => (
  <Circle
    size={spacing(isSmall(variant) ? 2.5 : 3)}
    borderWidth="thin"
    borderColor="gray300"
    backgroundColor={disabled ? 'gray100' : 'white'}
    {...rest}
  />
)

export const RadioInputFill = ({ variant, disabled, ...rest }: CircleProps & IndicatorProps) => (
  <Circle
    size={spacing(isSmall(variant) ? 1.5 : 2)}
    backgroundColor={disabled ? 'gray700' : 'blueBase'}
    {...rest}
  />
)

interface MarkProps extends IndicatorProps {
  role: 'checkbox' | 'radio'
  isChosen: boolean
  testID?: string
}

/** The box of a checkbox or the ring of a radio, with its mark while it is chosen. */
export const Indicator = ({ role, isChosen, testID, ...look }: MarkProps) => {
  const ids = testID === undefined ? [] : [`${testID}-button`, `${testID}-button-inner`]
  return (
    <Box aria-hidden>
      {role === 'checkbox' ? (
        <CheckmarkBox {...look} isChecked={isChosen} testID={ids[0]}>
          {isChosen && <Checkmark {...look} testID={ids[1]} />}
        </CheckmarkBox>
      ) : (
        <RadioInputOuter {...look} testID={ids[0]}>
          {isChosen && <RadioInputFill {...look} testID={ids[1]} />}
        </RadioInputOuter>
      )}
    </Box>
  )
}

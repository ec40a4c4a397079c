/*
 * Draws the brand from two icons, the mark and the wordmark, in one colour. The combined variants
 * place them with fixed sizes and shifts that belong together, so a change to one number affects
 * the whole picture. Both wordmarks keep a ratio of about 2.65: 24 to 9.04 and 50.36 to 19.04.
 */
import { Flex, ShiftBy } from '../../core/layout'
import { type ColorToken } from '../../core/tokens'
import { Icon } from '../../icons/Icon'

interface LogoProps {
  variant?: 'orlix' | 'wordmark' | 'vertical' | 'horizontal'
  color?: ColorToken
}

/** The brand: its mark, its name, or both. */
export const Logo = ({ variant = 'horizontal', color = 'blue500' }: LogoProps) => {
  if (variant === 'orlix') return <Icon name="logomark-optical" fill={color} />
  if (variant === 'wordmark') return <Icon name="wordmark" fill={color} />
  if (variant === 'vertical')
    return (
      <Flex>
        <Flex direction="column" align="center" height={24}>
          <Icon name="logomark-optical" fill={color} width={12.75} height={12.75} />
          <ShiftBy y={1.13}>
            <Icon name="wordmark" fill={color} width={24} height={9.04} />
          </ShiftBy>
        </Flex>
      </Flex>
    )
  if (variant === 'horizontal')
    return (
      <Flex>
        <Flex width={78}>
          <Icon name="logomark-optical" fill={color} />
          <ShiftBy x={3.87} y={1.57}>
            <Icon name="wordmark" fill={color} width={50.36} height={19.04} />
          </ShiftBy>
        </Flex>
      </Flex>
    )
  // Reached only by a name outside the declared type.
  return null
}

/*
 * Draws a capsule with an optional icon and a small text, both in the content colour of the chosen
 * variant. The height is a minimum and the text may shrink beside the icon.
 */
import { Capsule, Flex, FlexItem } from '../../core/layout'
import { type ColorToken, spacing } from '../../core/tokens'
import { Icon } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { type KitMessage } from '../../intl/kitMessage'
import { BodyText } from '../text/Text'

type Colors = readonly [background: ColorToken, content: ColorToken]

/**
 * `satisfies` checks each pair but keeps the exact keys, from which the type of `variant` is made.
 * A new row here is thus a new variant.
 */
const COLORS = {
  blue: ['funcBlue100', 'funcBlue700'],
  purple: ['purple100', 'purpleBase'],
  yellow: ['funcYellow100', 'funcYellow700'],
  red: ['funcRed100', 'funcRed700'],
  green: ['funcGreen100', 'funcGreen700'],
  gray: ['gray100', 'gray900'],
} satisfies Record<string, Colors>

export interface PillProps {
  text?: KitMessage
  iconName?: KitIconName
  /** A server may send another name, which gives a gray pill. */
  variant?: keyof typeof COLORS
}

/** A short label, such as a state or a kind. */
export const Pill = ({ text, iconName, variant = 'gray' }: PillProps) => {
  // An unknown name such as "teal" finds no pair, and destructuring undefined would throw without
  // the fallback.
  const [background, color]: Colors = COLORS[variant] ?? COLORS.gray
  return (
    <Capsule backgroundColor={background} paddingHorizontal={1.5}>
      <Flex align="center" justify="center" gap={0.5} minHeight={spacing(3)}>
        {iconName && <Icon name={iconName} stroke={color} width={16} height={16} />}
        <FlexItem shrink={1}>
          <BodyText size="small" color={color} text={text} />
        </FlexItem>
      </Flex>
    </Capsule>
  )
}

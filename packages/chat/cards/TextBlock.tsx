import { type BodySize, BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { type WeightToken } from '@zelto/ui-kit/core/tokens'

type Table<Value> = Partial<Record<string, Value>>

// The server that sends the cards has other names for sizes and weights than the kit.

const HEADINGS: Table<1 | 2> = { extraLarge: 1, large: 2 }
const BODY_SIZES: Table<BodySize> = { medium: 'large', default: 'medium', small: 'small' }
const WEIGHTS: Table<WeightToken> = { default: 'regular', lighter: 'light', bolder: 'bold' }

interface Props {
  text: string
  size?: string
  weight?: string
  horizontalAlignment?: 'left' | 'center' | 'right'
  style?: unknown
}

/** A text in a card. Large ones are headings. */
export const TextBlock = ({ text, size = '', weight = 'default', horizontalAlignment }: Props) => {
  const look = { text, color: 'blue900', weight: WEIGHTS[weight], textAlign: horizontalAlignment } as const
  const heading = HEADINGS[size]
  return heading ? <HeadingText size={heading} {...look} /> : <BodyText size={BODY_SIZES[size]} {...look} />
}

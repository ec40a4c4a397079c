import { glyphs } from './glyphs'

interface Props {
  /** A name that is unknown draws nothing. */
  name: string
  size?: number
  color?: string
}

/** A glyph of the app's own set, in one colour. */
export const FontIcon = ({ name, size = 50, color = 'white' }: Props) => {
  const Glyph = glyphs[name.replace(/^icon-/, '')]
  return Glyph ? <Glyph color={color} width={size} height={size} /> : null
}

import { glyphs } from './glyphs'

interface Props {
  /** A key of `glyphs`, with or without the prefix "icon-". For any other name, nothing is drawn. */
  name: string
  size?: number
  color?: string
}

/** One of the app's small icons (`glyphs.ts`), in a single colour. */
export const FontIcon = ({ name, size = 50, color = 'white' }: Props) => {
  const Glyph = glyphs[name.replace(/^icon-/, '')]
  return Glyph ? <Glyph color={color} width={size} height={size} /> : null
}

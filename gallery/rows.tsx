import * as generatedIcons from '@zelto/icons/generatedSvgIcons'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import * as handDrawnIcons from '@zelto/icons/svgIcons'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { glyphs } from '@zelto/theme/glyphs'
import { Theme } from '@zelto/theme/theme'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type ReactNode } from 'react'
import { ICON_NAMES } from './iconNames'
import { IconPicture } from './IconPicture'

/** Something that is found by search and takes one line of code. */
export interface Row {
  name: string
  code: string
  /** Paths by which form schemas and screens name a message. */
  places?: string[]
  /** The path that only forms of the forms package know. */
  placeInForms?: string
  picture?: ReactNode
  /** `inForms` is how the forms package words it, if otherwise. */
  texts?: { text: string; language?: string; inForms?: string }[]
}

const iconsOf = (file: string, icons: Record<string, LegacyIcon>) =>
  Object.entries(icons).map(([name, Icon]) => ({
    name,
    code: `import { ${name} } from '@zelto/icons/${file}'`,
    picture: <IconPicture name={name} Icon={Icon} />,
  }))

const coloursOf = (record: string, colours: Record<string, string>) =>
  Object.entries(colours).map(([name, text]) => ({
    name,
    code: `${record}.${name}`,
    picture: <span className="patch" style={{ background: text }} />,
    texts: [{ text }],
  }))

export const looks: Row[] = [
  ...iconsOf('generatedSvgIcons', generatedIcons),
  ...iconsOf('svgIcons', handDrawnIcons),
  ...ICON_NAMES.map(name => ({
    name,
    code: `<Icon name="${name}" />`,
    picture: <Icon name={name} />,
  })),
  ...Object.keys(glyphs).map(name => ({
    name,
    code: `<FontIcon name="icon-${name}" />`,
    picture: <FontIcon name={name} color={Theme.linkColor} size={24} />,
  })),
  ...coloursOf('Colors', Colors),
  ...coloursOf('Theme', Theme),
]

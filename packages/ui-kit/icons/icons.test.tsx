/*
 * Checks the finished table of the kit and how `Icon` colours its drawings. Importing
 * `iconComponents` also fills the lookup that `getIconComponent` and `Icon` read, so no test has
 * to set it up.
 */
import { render } from '@testing-library/react-native'
import { Svg } from '@zelto/platform/drawing'
import { type ReactElement } from 'react'
import { colors } from '../core/tokens'
import { getIconComponent } from './getIconComponent'
import { Icon } from './Icon'
import { ICON_COMPONENTS } from './iconComponents'

test('only the exact names of the kit find a drawing', () => {
  // Servers may send any of them. A name in two of the tables would be missing here.
  expect(Object.keys(ICON_COMPONENTS)).toHaveLength(708)
  for (const [name, drawing] of Object.entries(ICON_COMPONENTS)) expect(getIconComponent(name)).toBe(drawing)
  // Case and spaces count. 'constructor' and '__proto__' would find something in a plain object,
  // but not in the `Map`.
  for (const name of ['Remove', ' remove', 'menu', 'constructor', '__proto__', ''])
    expect(getIconComponent(name)).toBeUndefined()
})

test('a fill reaches the brand marks and the thumbs, and no other outline', () => {
  const surface = (icon: ReactElement) => render(icon).UNSAFE_getByType(Svg).props
  expect(surface(<Icon name="wordmark" />)).toMatchObject({ color: colors.blue500, width: 64, height: 24 })
  // For a brand mark the fill replaces the colour itself; a thumb keeps its gray line and is
  // filled inside.
  expect(surface(<Icon name="wordmark" fill="white" />)).toMatchObject({ color: colors.white })
  expect(surface(<Icon name="thumbs-up" fill="white" />)).toMatchObject({
    color: colors.gray900,
    fill: colors.white,
  })
  expect(surface(<Icon name="remove" fill="white" />)).toMatchObject({ color: colors.gray900, fill: 'none' })
})

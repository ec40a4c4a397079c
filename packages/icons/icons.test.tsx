/*
 * Checks how callers' properties end up on the Svg element, and that icons can be found by name.
 * Most tests render an icon and compare the properties of its Svg, since colours and sizes are set
 * there and not on the shapes. The last two compare the index with the modules it draws on and try
 * lookups by text.
 */
import { render } from '@testing-library/react-native'
import { Circle, Path, Svg } from '@zelto/platform/drawing'
import { type ReactElement } from 'react'
import * as generated from './generatedSvgIcons'
import { iconNamed } from './iconNamed'
import { type LegacyIconProps } from './LegacyIconProps'
import * as handDrawn from './svgIcons'
import * as index from './svgIconsIndex'

/**
 * Throws unless the rendered icon holds exactly one Svg.
 */
const surface = (icon: ReactElement) => render(icon).UNSAFE_getByType(Svg).props

const { BookmarkIcon, CircleIcon, RectangleBulletIcon } = handDrawn
const { ChatIcon, CheckmarkCircle, IconCalendar, IconChevronLeft, SyncIcon, ThumbsUp, ZeltoWordmark } =
  generated

test('an open icon passes its properties on to the Svg element', () => {
  // The width was not passed, so it has to come from the drawing, while height and fill replace
  // the drawing's values.
  expect(surface(<ZeltoWordmark height="27" fill="white" accessibilityLabel="Home" />)).toMatchObject({
    width: 122,
    height: '27',
    viewBox: '0 0 122 48',
    fill: 'white',
    accessibilityLabel: 'Home',
  })
  // An explicit undefined still counts as a passed key here: spreading it over the surface removes
  // the width, but leaves the height.
  expect(surface(<CheckmarkCircle color="#E64238" width={undefined} />)).toMatchObject({
    color: '#E64238',
    width: undefined,
    height: 24,
    fill: 'none',
  })
})

test('the main colour reaches the shapes, whatever the icon calls it', () => {
  // Also makes sure that a stroke is renamed to color rather than copied, as it would otherwise be
  // inherited by shapes without their own.
  const expectColor = (icon: ReactElement, color: string) => {
    const given = surface(icon)
    expect(given).toMatchObject({ color, fill: 'none' })
    expect(given).not.toHaveProperty('stroke')
  }
  // When both are given, the name that the icon itself uses for its main colour has to win.
  expectColor(<SyncIcon stroke="#123456" color="red" />, '#123456')
  expectColor(<SyncIcon />, '#FFFFFF')
  expectColor(<ThumbsUp fill="#123456" />, '#123456')
  expectColor(<handDrawn.CloseIcon stroke="#123456" />, '#123456')
  // For this icon an empty text counts as unset, so the default returns.
  expectColor(<IconCalendar color="" />, '#DCF3EF')
  const paths = render(<SyncIcon />).UNSAFE_getAllByType(Path)
  expect(paths.map(path => path.props.stroke)).toEqual(paths.map(() => 'currentColor'))
})

test('a hand-drawn icon uses only its own properties', () => {
  // The zero width is deliberate: without emptyIsUnset just undefined brings back a default, so
  // CircleIcon must keep 0.
  const everything: LegacyIconProps = {
    color: 'red',
    width: 0,
    height: '20',
    style: { margin: 3 },
    testID: 'dot',
  }
  const circle = surface(<CircleIcon {...everything} />)
  expect(circle).toMatchObject({ color: 'red', width: 0, height: '20' })
  expect(circle).not.toHaveProperty('testID')
  expect(surface(<CircleIcon color={undefined} />)).toMatchObject({ color: '#005234', width: 12 })
  expect(surface(<RectangleBulletIcon {...everything} />)).toMatchObject({
    color: 'red',
    width: 11,
    height: 11,
  })
  // ChatIcon names none of these, so the result must equal that of no properties at all.
  expect(surface(<ChatIcon {...everything} />)).toEqual(surface(<ChatIcon />))
})

test('some icons take zero and an empty text for unset', () => {
  expect(surface(<BookmarkIcon width="" height={0} secondColor="" />)).toMatchObject({
    width: 16,
    height: 20,
    fill: 'none',
  })
  // The rule covers only properties named in the drawing. So strokeWidth 0 becomes 3, while the
  // zero width is passed through untouched.
  expect(surface(<IconChevronLeft strokeWidth={0} width={0} />)).toMatchObject({ strokeWidth: 3, width: 0 })
  expect(surface(<IconChevronLeft strokeWidth="1.5" />)).toMatchObject({ strokeWidth: '1.5' })
})

test('the index has every icon but CloseIcon, and each draws without properties', () => {
  // A name exported by both modules would appear twice here and fail the comparison. Sorting makes
  // the order of exports irrelevant.
  const names = [...Object.keys(generated), ...Object.keys(handDrawn)].filter(name => name !== 'CloseIcon')
  expect(Object.keys(index).sort()).toEqual(names.sort())
  for (const Icon of Object.values(index)) expect(render(<Icon />).toJSON()).not.toBeNull()
})

test('a name from outside finds an icon or nothing', () => {
  const Found = iconNamed('CircleIcon')!
  expect(render(<Found />).UNSAFE_getByType(Circle).props).toMatchObject({ r: 5 })
  // The first two would find something on a plain object, and circleIcon shows that case matters.
  for (const name of ['constructor', '__proto__', '__esModule', 'CloseIcon', 'circleIcon', '', undefined])
    expect(iconNamed(name)).toBeUndefined()
})

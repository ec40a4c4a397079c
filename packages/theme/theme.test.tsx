/*
 * Tests texts, separators and icon names by rendering components and reading the result: flattened
 * styles, visible text, the order of test IDs or the JSON tree. The last test also reads the icon
 * tables directly, to show that they inherit nothing.
 */
import { render, screen } from '@testing-library/react-native'
import { messages } from '@zelto/translations/messages'
import { type ReactElement } from 'react'
import { IntlProvider } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { AppText } from './AppText'
import { appTheme } from './appTheme'
import { FontIcon } from './FontIcon'
import { BADGE_SVGS, ICON_SVGS } from './iconMaps'
import { InterposeView } from './InterposeView'

const { Colors, FontSize } = appTheme

test('single properties override the type of a text, and its style overrides them all', () => {
  // Merges the nested styles into one object in which later ones win, as they do on the screen.
  // The text is found by its content, so each element passed in needs "Goal" as its child.
  const look = (text: ReactElement<{ children?: string }>) => {
    render(text)
    return StyleSheet.flatten(screen.getByText('Goal').props.style)
  }
  const link = { type: 'link', children: 'Goal' } as const
  expect(look(<AppText {...link} />)).toMatchObject({ color: Colors.oxygenBlue700, fontSize: FontSize[6] })
  // Size 0 is a valid step, and `FontSize[0]` is 0. If the component took 0 for a missing size,
  // the type's step 6 would remain and give 20.
  expect(look(<AppText {...link} color="white" size={0} bold />)).toMatchObject({
    color: Colors.white,
    fontSize: 0,
    fontWeight: '600',
  })
  expect(
    look(<AppText {...link} color="white" alignment="center" style={{ color: 'red', textAlign: 'right' }} />),
  ).toMatchObject({ color: 'red', textAlign: 'right' })
})

test('a text shows its message in the language of the person, before its children', () => {
  render(
    <IntlProvider locale="es" messages={{ [messages.next.id]: 'Siguiente' }}>
      <AppText message={messages.next}> ›</AppText>
    </IntlProvider>,
  )
  expect(screen.getByText('Siguiente ›')).toBeTruthy()
})

test('separators stand only between components, and after the last one if asked', () => {
  const drawn = () => screen.getAllByTestId(/./).map(({ props }) => props.testID)
  // The text, null and false must not count as components: only one gap is expected, between "a"
  // and "b".
  const children = ['text', null, false, <View key="a" testID="a" />, <View key="b" testID="b" />]
  const { rerender } = render(<InterposeView with={<View testID="gap" />}>{children}</InterposeView>)
  expect(drawn()).toEqual(['a', 'gap', 'b'])
  rerender(
    <InterposeView with={<View testID="gap" />} showLast>
      {children}
    </InterposeView>,
  )
  expect(drawn()).toEqual(['a', 'gap', 'b', 'gap'])
})

test('names of icons come with and without their prefix, and unknown ones draw nothing', () => {
  const drawn = (name: string) => render(<FontIcon name={name} />).toJSON()
  // This comes first because the comparison below would also hold if both names drew nothing.
  expect(drawn('icon-close')).not.toBeNull()
  expect(drawn('close')).toEqual(drawn('icon-close'))
  // The first two names leave nothing to look up once the prefix is gone. The other two exist on
  // ordinary objects.
  for (const name of ['', 'icon-', 'constructor', 'icon-__proto__']) expect(drawn(name)).toBeNull()
  for (const name of ['constructor', '__proto__', 'achievement-back-in-ketosis'])
    expect(BADGE_SVGS[name]).toBeUndefined()
  // `in` also searches the prototype chain, so false means that the table doesn't inherit from
  // `Object.prototype`.
  expect('toString' in ICON_SVGS).toBe(false)
})

/*
 * Draws the bar above a screen: a side with buttons, the title, and another side. The screen's
 * options decide what appears, and `componentId` ties it to that screen: presses are emitted with
 * it, the back button pops with it, and registered components receive it. The title is either text
 * or a component. Only text is centered, by giving both sides an equal share of the rest.
 */
import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { unseen } from '../announcements/unseen'
import { Boundary } from '../boundary'
import { HeadingText } from '../headings/HeadingText'
import { useSafeAreaInsets } from '../safeArea'
import { MIN_TOUCH_TARGET, TOP_BAR_HEIGHT } from './constants'
import { emit } from './events'
import { Registered } from './Registered'
import { pop } from './shell'
import type { BarButton, BarComponent, Options } from './types'

const styles = StyleSheet.create({
  row: { height: TOP_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  side: { flexDirection: 'row', minWidth: MIN_TOUCH_TARGET },
  right: { justifyContent: 'flex-end' },
  buttons: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, paddingHorizontal: 4 },
  title: { flexShrink: 1, textAlign: 'center' },
  titleComponent: { flex: 1 },
  button: {
    minWidth: MIN_TOUCH_TARGET,
    minHeight: MIN_TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  chevron: {
    width: 12,
    height: 12,
    marginLeft: 6,
    borderLeftWidth: 2.5,
    borderBottomWidth: 2.5,
    transform: [{ rotate: '45deg' }],
  },
})

/** How much a title may grow with the font. A long one grows less, so that it still fits a narrow phone. */
const titleGrowth = (title: string) => Math.min(1.3, Math.max(1, 23 / title.length))

/** One that fails leaves its place empty. */
const BarContent = ({ component, componentId }: { component: BarComponent; componentId: string }) => (
  <Boundary>
    <Registered name={component.name} componentId={componentId} passProps={component.passProps} />
  </Boundary>
)

/**
 * A button with a component leaves everything to that component, and emits no `buttonPressed`
 * itself. Others emit the event with their `id`, by which listeners tell the buttons of one screen
 * apart.
 */
const Button = ({
  button: { id, text, component },
  componentId,
  color,
}: {
  button: BarButton
  componentId: string
  color?: string
}) =>
  component ? (
    <BarContent component={component} componentId={componentId} />
  ) : (
    <Pressable
      role="button"
      testID={id}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={() => emit('buttonPressed', { componentId, buttonId: id })}
    >
      <Text style={{ color }} maxFontSizeMultiplier={1.3}>
        {text}
      </Text>
    </Pressable>
  )

/** The buttons on one side of the title. */
const Side = ({
  isRight,
  isTitleCentered,
  children,
}: {
  isRight?: boolean
  /**
   * False if the title is a component: that one takes the free width, and the sides stay as wide
   * as their buttons need.
   */
  isTitleCentered: boolean
  children: ReactNode
}) => {
  // Both sides get the same width, so that the title is centered, unless it leaves too little for the buttons of one.
  const [minWidth, setMinWidth] = useState<number>()
  // Until the buttons are measured, a side grows from its own content's width. After that both
  // grow from 0, and the measured width replaces the minimum in `styles.side`. In a row of 360
  // with a title of 100, each side gets 130. With a title of 200 each would get 80, but if the
  // right buttons need 100, the left side gets 60 and the title moves off center.
  const width = isTitleCentered && { flexGrow: 1, ...(minWidth !== undefined && { flexBasis: 0, minWidth }) }
  // The inner view is measured, not the side itself. It never shrinks or grows with the side, so
  // the width that is set here can't change the next measurement.
  return (
    <View style={[styles.side, isRight && styles.right, width]}>
      <View style={styles.buttons} onLayout={({ nativeEvent }) => setMinWidth(nativeEvent.layout.width)}>
        {children}
      </View>
    </View>
  )
}

export const TopBar = ({
  componentId,
  options: { topBar = {}, words },
  canGoBack,
}: {
  componentId: string
  options: Options
  /**
   * Not enough for a back button: any entry in `leftButtons` takes its place.
   */
  canGoBack: boolean
}) => {
  const { top, left, right } = useSafeAreaInsets()
  // What is left in `font` styles the heading, so `text` and `component` are taken out first.
  const {
    background,
    border,
    title: { text, component, ...font } = {},
    leftButtons = [],
    rightButtons = [],
  } = topBar
  // Colors the text buttons on both sides too, not only the chevron.
  const color = topBar.backButton?.color
  // A message object goes through `words.textOf`, and its `defaultMessage` is used if that is
  // absent or returns nothing. An empty heading is never rendered, so `titleGrowth` doesn't divide
  // by zero. For 20 characters it allows a growth of 1.15, from 23 on none.
  const heading = typeof text === 'object' ? (words?.textOf?.(text) ?? text.defaultMessage) : text
  return (
    <View
      style={{
        paddingTop: top,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: background,
        borderBottomWidth: border?.width ?? StyleSheet.hairlineWidth,
        borderColor: border?.color,
      }}
    >
      <View style={styles.row}>
        <Side isTitleCentered={!component}>
          {canGoBack && !leftButtons.length ? (
            <Pressable
              role="button"
              aria-label={words?.back}
              testID="top-bar-back"
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              onPress={() => void pop(componentId)}
            >
              <View style={[styles.chevron, { borderColor: color }]} />
            </Pressable>
          ) : null}
          {leftButtons.map(button => (
            <Button key={button.id} button={button} componentId={componentId} color={color} />
          ))}
        </Side>
        {component ? (
          <View style={styles.titleComponent}>
            {!!heading && <HeadingText style={unseen}>{heading}</HeadingText>}
            <BarContent component={component} componentId={componentId} />
          </View>
        ) : heading ? (
          <HeadingText
            role="heading"
            style={[styles.title, font]}
            numberOfLines={1}
            maxFontSizeMultiplier={titleGrowth(heading)}
          >
            {heading}
          </HeadingText>
        ) : null}
        <Side isRight isTitleCentered={!component}>
          {rightButtons.map(button => (
            <Button key={button.id} button={button} componentId={componentId} color={color} />
          ))}
        </Side>
      </View>
    </View>
  )
}

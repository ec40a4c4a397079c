import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native'
import { controlRole } from '../../controlRole'
import type { TabOptions } from '../types'
import { tabKeyboardProps } from './tabKeyboardProps'

const styles = StyleSheet.create({
  // A tab with a longer label is wider. What the labels leave of the bar is shared evenly.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 2,
  },
  pressed: { opacity: 0.6 },
  icon: { width: 26, height: 26 },
  hidden: { display: 'none' },
  dot: { position: 'absolute', top: 6, left: '50%', marginLeft: 10 },
})

interface Props {
  look: TabOptions
  isSelected: boolean
  onPress: () => void
}

/** One tab in the tab bar: an icon above a label, with a dot if there is something new. */
export const Tab = ({ look, isSelected, onPress }: Props) => {
  const { text, color, selectedColor, fontFamily, fontSize, fontWeight, testID, dot } = look

  const renderIcon = (source: ImageSourcePropType | undefined, isVisible: boolean) =>
    source !== undefined && (
      <Image
        source={source}
        style={[styles.icon, look.iconInsets, !isVisible && styles.hidden]}
        resizeMode="contain"
        alt=""
        aria-hidden
      />
    )
  return (
    <Pressable
      role={controlRole('tab')}
      aria-selected={isSelected}
      // The label grows only a little with the system's font. iPhones show it large while a finger rests on the tab.
      accessibilityShowsLargeContentViewer
      accessibilityLargeContentTitle={text}
      testID={testID}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
      onPress={onPress}
      {...tabKeyboardProps(isSelected)}
    >
      {/* Both icons are rendered from the start: a browser that has gone offline couldn't load the other one any more. */}
      {renderIcon(look.icon, !isSelected || look.selectedIcon === undefined)}
      {renderIcon(look.selectedIcon, isSelected)}
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={{ fontFamily, fontSize, fontWeight, color: isSelected ? selectedColor : color }}
      >
        {text}
      </Text>
      {dot?.visible && (
        <View
          testID={testID && `${testID}-dot`}
          role={dot.label ? 'img' : undefined}
          aria-label={dot.label}
          style={[
            styles.dot,
            { width: dot.size, height: dot.size, borderRadius: dot.size, backgroundColor: dot.color },
          ]}
        />
      )}
    </Pressable>
  )
}

/*
 * Turns the state and size of one radio into styles and passes them to `ChoiceRow`, which gets the
 * circle's mark and an optional icon as ready elements. A single look from `radioLook` sizes the
 * row, the mark and the icon, so they stay in step. The mark is passed whether or not the radio is
 * checked, so showing or hiding it is up to `ChoiceRow`.
 */
import { iconNamed } from '@zelto/icons/iconNamed'
import { createElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../styled'
import { type ChoiceProps, ChoiceRow } from './ChoiceRow'
import { radioLook, type RadioSize } from './radioLook'

export interface RadioInputProps extends ChoiceProps {
  size?: RadioSize
  /** The name of an icon beside the label. */
  icon?: string
  id?: string
}

/** A radio button with its label. The caller keeps `isChecked`, and changes it in `onPress`. */
export const RadioInput = ({
  isChecked = false,
  isButton = false,
  size = 'medium',
  icon,
  id,
  testID,
  style,
  ...choiceProps
}: RadioInputProps) => {
  const theme = useTheme()
  // With `isButton` the look takes the large tokens and ignores `size`, so a small tile gets the
  // same circle as a large one.
  const look = radioLook(theme, { isChecked, isTile: isButton, size })
  const { markSize, iconSize } = look
  const iconComponent = iconNamed(icon)
  return (
    <ChoiceRow
      role="radio"
      fallbackLabel="radioBtn"
      {...choiceProps}
      isChecked={isChecked}
      isButton={isButton}
      look={look}
      rowId={id}
      testIDs={{ row: testID, box: testID && `${testID}-button` }}
      style={style}
      icon={
        iconComponent && (
          <View
            style={[styles.icon, { width: iconSize, height: iconSize, marginRight: look.box.marginRight }]}
          >
            {createElement(iconComponent)}
          </View>
        )
      }
      mark={
        <View
          testID={testID && `${testID}-button-inner`}
          style={{
            width: markSize,
            height: markSize,
            borderRadius: markSize,
            backgroundColor: theme.radioInputSelectedColor,
          }}
        />
      }
    />
  )
}

const styles = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center' } })

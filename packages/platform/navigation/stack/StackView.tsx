/*
 * Turns the children of a stack item into the screen descriptions that `Screens` lays over each
 * other, and fills each one with a `Page`.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useOptionsOf } from '../itemOptions'
import type { StackItem } from '../model/items'
import { Page } from '../page/Page'
import { Screens } from './Screens'

const styles = StyleSheet.create({ fill: { flex: 1 } })

/** Renders a stack of screens. Memoized, so that a stack doesn't render again when only another tab or modal changes. */
export const StackView = memo(({ stack, isVisible }: { stack: StackItem; isVisible: boolean }) => {
  const optionsOf = useOptionsOf()
  return (
    <View style={styles.fill}>
      <Screens
        screens={stack.children.map((item, index) => {
          const { popGesture } = optionsOf(item)
          return {
            key: item.key,
            animation: 'push',
            canSwipeBack: popGesture,
            // `isVisible` tells whether the stack as a whole is in view, `screen.isVisible`
            // whether this screen is its top one; the page needs both. Index 0 is the root, so it
            // gets no back button.
            render: screen => (
              <Page
                item={item}
                isVisible={isVisible && screen.isVisible}
                topBar={index ? 'withBackButton' : 'withoutBackButton'}
              />
            ),
          }
        })}
      />
    </View>
  )
})

/*
 * Draws a tag that can be pressed and looks different while it is active. `Root` puts the tag's
 * properties into a context, and the other parts read from there what they need, so they take
 * nothing but children. Nothing here stores whether the tag is active: a press only calls
 * `onPress`, and the look changes once the caller passes a new `isActive`.
 */
import { type ReactNode } from 'react'
import { createParts } from '../../behaviour/createParts'
import { Flex } from '../../core/layout'
import { Icon } from '../../icons/Icon'
import { kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { Pressable as KitPressable } from '../Pressable'
import { TagContent } from './TagContent'
import { TagWrap } from './TagWrap'

const ACTIVATE = kitMessage('vA6555', 'Activate {id}')
const DEACTIVATE = kitMessage('3p92p4', 'Deactivate {id}')

export interface InteractiveTagProps {
  /** Screen readers call the tag by this id, not by its text. */
  id: string
  text: string
  /**
   * Left out, it counts as inactive.
   */
  isActive?: boolean
  onPress?: () => void
}

interface Children {
  children?: ReactNode
}

const [Provider, useTag] = createParts<InteractiveTagProps>('Must be used inside an `InteractiveTag.Root`')

const Root = ({ children, ...tag }: InteractiveTagProps & Children) => (
  <Provider value={tag}>{children}</Provider>
)

const Pressable = ({ children }: Children) => {
  const { id, isActive, onPress } = useTag()
  const { formatMessageAccessibility } = useZeltoIntl()
  // The label names what a press will do, not the present state: an active tag with the id "Vegan"
  // is read as "Deactivate Vegan".
  return (
    <KitPressable
      accessibilityLabel={formatMessageAccessibility([isActive ? DEACTIVATE : ACTIVATE, { id }])}
      onPress={onPress}
    >
      {children}
    </KitPressable>
  )
}

/**
 * The active tag is filled and has no border, the inactive one is an outline.
 */
const Wrap = ({ children }: Children) => (
  <TagWrap
    {...(useTag().isActive
      ? { backgroundColor: 'funcBlue100' }
      : { backgroundColor: 'transparent', borderColor: 'blueBase', borderWidth: 'thin' })}
  >
    {children}
  </TagWrap>
)

const Content = () => <TagContent color="blueBase" text={useTag().text} />

/**
 * Only a sign, without a press handler of its own: in the default layout it lies inside
 * `Pressable`, so a press on it counts as one on the tag.
 */
const Deactivate = () =>
  useTag().isActive ? <Icon name="remove" stroke="blueBase" width={10} height={10} /> : null

/**
 * A tag that is active or not, which the caller changes in `onPress`: see `useInteractiveTagList`. The parts can also be
 * put together in another way, inside an `InteractiveTag.Root`.
 */
export const InteractiveTag = Object.assign(
  (tag: InteractiveTagProps) => (
    <Root {...tag}>
      <Flex>
        <Pressable>
          <Wrap>
            <Content />
            <Deactivate />
          </Wrap>
        </Pressable>
      </Flex>
    </Root>
  ),
  { Root, Pressable, Wrap, Content, Deactivate },
)
